/*
 * Runs the shop page. OnCreate connects the UI's events, Display rebuilds goods, money and keeper,
 * and OnFrame drives the chatter and the camera shake. The list products holds the cells of all
 * pages in order; UpdatePage shows a slice of it, and GetCurrentProduct turns a clicked index back
 * into a product by the same arithmetic. After a change of the goods UpdateProducts must run
 * before UpdatePage.
 */
using Lumo.Platform.Scenes;
using Lumo.View.Store;

namespace Lumo.Store;

/// <summary>The shop. Its keeper has something to say about everything.</summary>
public sealed partial class StoreController : MainScenePage
{
    private const string PAGE_TEMPLATE = "{0}/{1}";
    private const float TALK_DELAY = 1;

    /// <summary>
    /// Null stands for an empty cell. It must be kept, since positions in this list decide page and
    /// column.
    /// </summary>
    private readonly List<NamespaceID?> products = [];
    /// <summary>
    /// Counts from 0; the player sees one more.
    /// </summary>
    private int page;

    public StoreUI ui = null!;
    public TalkController talkController = null!;
    public TalkCharacterController character = null!;
    public SceneObject cameraShakeRoot = null!;
    public int productsPerRow = 4;
    /// <summary>
    /// Must be above 0, as GetTotalPages divides by it. A multiple of productsPerRow keeps rows
    /// from being split between pages.
    /// </summary>
    public int productsPerPage = 8;

    public override void Display()
    {
        base.Display();
        (page, chatFadeTimeout) = (0, 0);
        UpdateProducts();
        UpdatePage();
        ResetChatTimeout();
        UpdateMoney();
        ui.Display();
        character.ResetMotion();
        character.SetSpeaking(true);
        // Of the presets whose conditions hold, the one with the highest priority wins. If none
        // holds, background, keeper and music stay as they are.
        if (Main.ResourceManager.GetAllStorePresets()
            .Where(preset => preset.Conditions.IsNullOrMeetsConditions(Main.SaveManager))
            .MaxBy(preset => preset.Priority) is { } preset)
            SetPreset(preset);
    }

    public override void Hide()
    {
        base.Hide();
        // Frees the portrait's picture; the next SetVariant makes a new portrait.
        character.RemovePortrait();
    }

    /// <summary>Tells what the keeper has been waiting to tell.</summary>
    public async Task CheckStartTalks()
    {
        // A talk that is listed twice is tried once.
        foreach (var talk in Main.ResourceManager.GetCurrentStoreLoreTalks().Distinct())
        {
            if (!Main.ResourceManager.CanStartTalk(talk, 0))
                continue;
            ui.SetStoreUIVisible(false);
            await talkController.SimpleStartTalkAsync(talk, 0, TALK_DELAY);
            // The page may have been closed during the talk; the remaining talks are then not
            // started, but the shop's UI is still made visible again.
            if (!Object.IsActive)
                break;
        }
        ui.SetStoreUIVisible(true);
    }

    public void UpdateProducts()
    {
        products.Clear();
        Main.StoreManager.GetOrderedProducts(Main.SaveManager.GetUnlockedProducts(), productsPerRow, products);
    }

    public void UpdatePage()
    {
        // On page 1, with eight to a page, these are cells 8 to 15.
        ui.SetProducts([.. products.Skip(page * productsPerPage).Take(productsPerPage).Select(Main.StoreManager.GetProductViewData)]);
        var total = GetTotalPages();
        // Paging wraps round, so both buttons work as soon as there is a second page.
        ui.SetPageButtonInteractable(total > 1, total > 1);
        ui.SetPageNumber(Translate(PAGE_TEMPLATE, page + 1, total));
    }

    public void UpdateMoney() => ui.SetMoney(StoreManager.FormatMoney(Main.SaveManager.GetMoney()));
    /// <summary>
    /// Rounds up: 9 cells at 8 a page give (9 + 7) / 8 = 2, and no cells give 0.
    /// </summary>
    public int GetTotalPages() => (products.Count + productsPerPage - 1) / productsPerPage;
    /// <summary>
    /// Null beyond the end as well as for an empty cell.
    /// </summary>
    public NamespaceID? GetCurrentProduct(int index) => products.ElementAtOrDefault(page * productsPerPage + index);

    public void SetPreset(StorePresetMeta preset)
    {
        ui.SetBackground(Main.GetFinalSprite(preset.Background));
        if (preset.Character is { } keeper)
        {
            characterId = keeper;
            // Without a variant the keeper appears in his first look.
            character.SetVariant(keeper, null);
            character.SetSide(CharacterSide.Left, Main.ResourceManager.GetCharacterMeta(keeper)?.faceRight ?? false);
        }
        // Music that is already playing goes on instead of starting over.
        if (NamespaceID.IsValid(preset.Music) && !Main.MusicManager.IsPlaying(preset.Music))
            Main.MusicManager.Play(preset.Music);
    }

    protected override void OnCreate()
    {
        ui.OnReturnClick += Return;
        ui.OnPageButtonClick += TurnPage;
        ui.OnProductPointerEnter += OnProductPointerEnter;
        ui.OnProductPointerExit += _ =>
        {
            // Lets UpdateChat count again.
            pointingProduct = false;
            ui.HideTalk();
        };
        ui.OnProductClick += OnProductClick;
        new DefaultTalkSystem(Main, talkController).AnswerActions();
    }

    protected override void OnFrame(float deltaTime)
    {
        UpdateChat(deltaTime);
        cameraShakeRoot.LocalPosition = new Vector3(Main.ShakeManager.GetShake2D(), 0);
    }

    private static string Translate(string text, params object?[] args) => Main.LanguageManager.GetText(text, args);

    /// <summary>
    /// With three pages, back from page 0 leads to 2, and on from 2 leads to 0.
    /// </summary>
    private void TurnPage(bool next)
    {
        var total = GetTotalPages();
        page += next ? 1 : -1;
        if (page < 0)
            page = total - 1;
        else if (page >= total)
            page = 0;
        UpdatePage();
    }
}
