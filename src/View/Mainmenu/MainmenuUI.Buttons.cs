namespace Lumo.View.Mainmenu;

public sealed partial class MainmenuUI
{
    public MainmenuButton adventureButton = null!;
    public MainmenuButton optionsButton = null!;
    public MainmenuButton helpButton = null!;
    public MainmenuButton userManageButton = null!;
    public MainmenuButton quitButton = null!;
    public MainmenuButton almanacButton = null!;
    public MainmenuButton storeButton = null!;
    public MainmenuButton moreMenuButton = null!;
    public MainmenuButton backToMenuButton = null!;
    public MainmenuButton archiveButton = null!;
    public MainmenuButton statsButton = null!;
    public MainmenuButton achievementButton = null!;
    public MainmenuButton addonsButton = null!;
    public MainmenuButton musicRoomButton = null!;
    public MainmenuButton arcadeButton = null!;

    private readonly OrderedDictionary<MainmenuButtonType, MainmenuButton> mainmenuButtonDict = [];

    public event Action<MainmenuButtonType>? OnMainmenuButtonClick;
    public event Action<MainmenuButtonType, MainmenuButton>? OnMainmenuButtonUpdateSprite;

    public IEnumerable<MainmenuButton> GetAllButtons() => mainmenuButtonDict.Values;
    public void SetButtonActive(MainmenuButtonType type, bool active) => mainmenuButtonDict.GetValueOrDefault(type)?.Object.Active = active;

    private void FindButtons()
    {
        Add(MainmenuButtonType.Adventure, adventureButton);
        Add(MainmenuButtonType.Options, optionsButton);
        Add(MainmenuButtonType.Help, helpButton);
        Add(MainmenuButtonType.UserManage, userManageButton);
        Add(MainmenuButtonType.Quit, quitButton);
        Add(MainmenuButtonType.Almanac, almanacButton);
        Add(MainmenuButtonType.Store, storeButton);
        Add(MainmenuButtonType.MoreMenu, moreMenuButton);
        Add(MainmenuButtonType.BackToMenu, backToMenuButton);
        Add(MainmenuButtonType.Archive, archiveButton);
        Add(MainmenuButtonType.Addons, addonsButton);
        Add(MainmenuButtonType.Stats, statsButton);
        Add(MainmenuButtonType.Achievement, achievementButton);
        Add(MainmenuButtonType.MusicRoom, musicRoomButton);
        Add(MainmenuButtonType.Arcade, arcadeButton);
    }

    private void Add(MainmenuButtonType type, MainmenuButton button)
    {
        mainmenuButtonDict.Add(type, button);
        button.OnClick += () => OnMainmenuButtonClick?.Invoke(type);
        button.OnUpdateSprite += updated => OnMainmenuButtonUpdateSprite?.Invoke(type, updated);
    }
}
