using Lumo.Platform.Animation;
using Lumo.View.Mainmenu;

namespace Lumo.Mainmenu;

/// <summary>The room that the game begins in: from here all else is reached.</summary>
public sealed partial class MainmenuController : MainScenePage
{
    private const string QUIT_DESC = "确认要退出吗？";
    private const float LEAVING_TIME = 6;

    public MainmenuUI ui = null!;
    public Animator animator = null!;
    public OptionsDialogController optionsDialogController = null!;

    private readonly Dictionary<MainmenuButtonType, Action> mainmenuActionDict = [];
    private bool isDark;

    public override void Display()
    {
        base.Display();
        SetButtonsInteractable(true);
        ui.SetButtonActive(MainmenuButtonType.Almanac, Main.SaveManager.IsAlmanacUnlocked());
        ui.SetButtonActive(MainmenuButtonType.Store, Main.SaveManager.IsStoreUnlocked());
        ui.SetButtonActive(MainmenuButtonType.MusicRoom, Main.SaveManager.IsMusicRoomUnlocked());
        ui.SetButtonActive(MainmenuButtonType.Arcade, Main.SaveManager.IsArcadeUnlocked());
        SetDark(false);
        ui.SetOptionsDialogVisible(false);
        ui.SetUserManageDialogVisible(false);
        ui.SetRayblockerActive(true);
        if (!Main.MusicManager.IsPlaying(LogicMusicID.mainmenu))
            Main.MusicManager.Play(LogicMusicID.mainmenu);
        ui.SetVersion(Main.Program.Version);
        SetUserName(Main.SaveManager.GetCurrentUserName() ?? string.Empty);
        (animatorBlendStart, animatorBlendEnd) = (mainmenuBlend, mainmenuBlend);
        Unawaited.Do(Init);
    }

    /// <summary>A new player says who they are. Until then nothing can be pressed.</summary>
    public async Task Init()
    {
        if (string.IsNullOrEmpty(Main.SaveManager.GetCurrentUserName()))
        {
            var name = await Main.Scene.ShowInputNameDialogAsync(InputNameType.Initialize);
            if (name.Length > 0)
                RenameUser(Main.SaveManager.GetCurrentUserIndex(), name);
        }
        ui.SetRayblockerActive(false);
    }

    public void Reload()
    {
        Hide();
        Display();
    }

    /// <summary>Shows what lies beyond the window.</summary>
    public void UpdateWindowView()
    {
        var view = Main.ResourceManager.GetAllMainmenuViews().Select(Main.ResourceManager.GetMainmenuViewMeta).OfType<MainmenuViewMeta>()
            .OrderByDescending(meta => meta.Priority)
            .FirstOrDefault(meta => meta.Conditions.IsNullOrMeetsConditions(Main.SaveManager) && NamespaceID.IsValid(meta.SpritesheetID));
        ui.SetWindowViewSprite(view is null ? null : Main.GetFinalSprite(new SpriteReference(view.SpritesheetID, isDark ? 1 : 0)));
    }

    public void SetUserName(string name)
    {
        var isSpecial = Main.Game.IsSpecialUserName(name);
        ui.SetUserName(name);
        ui.SetUserNameColor(isSpecial ? Color.Red : Color.Black);
        ui.SetUserNameGold(!isSpecial && Main.SponsorManager.HasSponsorPlan(name, SponsorPlans.Furnace.TYPE, SponsorPlans.Furnace.BLAST_FURNACE));
    }

    protected override void OnCreate()
    {
        FillActions();
        ui.OnMainmenuButtonUpdateSprite += (_, button) => button.SetSprite(Main.GetFinalSprite(
            !button.Interactable ? button.DisabledSprite : button.IsHovered ? button.HoveredSprite : button.NormalSprite));
        ui.OnMainmenuButtonClick += type =>
        {
            Main.SoundManager.Play2D(LogicSoundID.tap);
            mainmenuActionDict.GetValueOrDefault(type)?.Invoke();
        };
        ListenToUserManageDialog();
        ui.OnStatsReturnButtonClick += () => StartAnimatorTransition(basementBlend);
        ui.OnAchievementsReturnButtonClick += () => StartAnimatorTransition(basementBlend);
        optionsDialogController.OnClose += OnOptionsDialogClose;
    }

    private void SetDark(bool dark)
    {
        isDark = dark;
        ui.SetBackgroundDark(dark);
        UpdateWindowView();
    }

    private void SetButtonsInteractable(bool interactable)
    {
        foreach (var button in ui.GetAllButtons())
            button.Interactable = interactable;
    }

    private void OnOptionsDialogClose(bool needsReload)
    {
        ui.SetOptionsDialogVisible(false);
        if (needsReload)
            Reload();
    }

    private static string Translate(string text, params object?[] args) => Main.LanguageManager.GetText(text, args);
}
