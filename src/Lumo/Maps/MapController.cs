using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.View.Maps;

namespace Lumo.Maps;

/// <summary>The map that stages are chosen on.</summary>
public sealed partial class MapController : MainScenePage, IMapInterface
{
    private const string HINT_TEXT = "按住右键拖动以移动视图\n滚轮以缩放视图";
    private const string HINT_TEXT_MOBILE = "单指拖动以移动视图\n双指触摸以缩放视图";
    private const string HINT_TEXT_ENTERING_LEVEL = "正在进入关卡……";
    private const float TALK_DELAY = 3;

    private MapMeta? mapMeta;
    private MapModel? model;
    private ITalkSystem talkSystem = null!;

    public MapUI ui = null!;
    public TalkController talkController = null!;
    public SceneObject raycastHitbox = null!;
    public SceneObject modelRoot = null!;
    public SceneObject mapCameraShakeRoot = null!;
    public Camera mapCamera = null!;
    public float minCameraSize = 2;
    public OptionsDialogController optionDialogController = null!;

    public NamespaceID? MapID { get; private set; }

    public override void Display()
    {
        base.Display();
        mapCamera.Object.LocalPosition = Vector3.Zero;
        ui.SetButtonActive(MapUI.ButtonType.Almanac, Main.SaveManager.IsAlmanacUnlocked());
        ui.SetButtonActive(MapUI.ButtonType.Store, Main.SaveManager.IsStoreUnlocked());
        ui.SetButtonActive(MapUI.ButtonType.Map, Main.SaveManager.IsOmbrevaleUnlocked());
        ui.SetHintText(Translate(Main.InputManager.GetActivePointerType() == PointerTypes.TOUCH ? HINT_TEXT_MOBILE : HINT_TEXT));
        ui.SetDragRootVisible(false);
        ui.SetOptionsDialogActive(false);
        ui.SetRaycastBlockerActive(false);
        if (!Main.SoundManager.IsPlaying(LogicSoundID.travel))
            Main.SoundManager.Play2D(LogicSoundID.travel);
        Main.Scene.SetPortalAlpha(1);
        Main.Scene.PortalFadeOut();
    }

    public override void Hide()
    {
        base.Hide();
        RemoveModel();
        SetCameraBackgroundColor(Color.Black);
        CancelDraggingView();
    }

    /// <summary>Shows a map, and tells what has not been told there yet. An unknown one leaves everything as it is.</summary>
    public void SetMap(NamespaceID mapId) => Unawaited.Do(() => SetMapAsync(mapId));

    public void SetRaycastBlockerActive(bool active) => ui.SetRaycastBlockerActive(active);

    public void ChangeMap(NamespaceID mapID)
    {
        Hide();
        Main.Scene.DisplayMap(mapID);
    }

    public NamespaceID GetMapID() => MapID!;

    public void SetPreset(NamespaceID presetID)
    {
        if (mapMeta?.presets.FirstOrDefault(preset => preset.id == presetID) is { } preset)
            SetMapPreset(preset);
    }

    public ITalkSystem GetTalkSystem() => talkSystem;

    public void ReloadMap()
    {
        Main.Scene.HidePages();
        Main.Scene.DisplayMap(MapID!);
    }

    public void OnMapNightmareBoxClickCallback()
    {
        Main.SaveManager.SetDreamIsNightmare(!Main.SaveManager.DreamIsNightmare());
        ReloadMap();
    }

    public void SetCameraBackgroundColor(Color color) => mapCamera.Background = color;

    protected override void OnCreate()
    {
        ui.OnButtonClick += OnButtonClick;
        var talks = new MapTalkSystem(Main, talkController, this);
        talks.AnswerActions();
        talkSystem = talks;
        optionDialogController.OnClose += OnOptionsDialogClose;
    }

    private async Task SetMapAsync(NamespaceID mapId)
    {
        if (Main.ResourceManager.GetMapMeta(mapId) is not { } meta)
            return;
        (MapID, mapMeta) = (mapId, meta);
        var preset = meta.presets.Where(preset => preset.conditions.IsNullOrMeetsConditions(Main.SaveManager)).MaxBy(preset => preset.priority);
        if (preset is not null)
            SetMapPreset(preset);
        if (NamespaceID.IsValid(preset?.music))
            Main.MusicManager.Play(preset.music);
        else
            Main.MusicManager.Stop();
        Main.SaveManager.SetLastMapID(mapId);
        if (mapId == VanillaMapID.ombrevale)
        {
            ui.SetButtonActive(MapUI.ButtonType.Map, false);
            ui.SetHintText(string.Empty);
        }
        Main.SaveManager.SaveToFile();
        ui.SetStoreArrowVisible(false);
        ui.SetMapArrowVisible(false);
        await TellTalks(meta);
        UpdateArrows();
        Main.SaveManager.SetMapTalk(null);
        Main.SaveManager.SaveToFile();
    }

    // One that was interrupted comes first.
    private async Task TellTalks(MapMeta meta)
    {
        var groups = new List<NamespaceID?> { Main.SaveManager.GetMapTalk() };
        groups.AddRange(meta.loreTalks?.GetLoreTalks(Main.SaveManager) ?? []);
        foreach (var group in groups.Where(NamespaceID.IsValid).Distinct())
        {
            if (!Main.ResourceManager.CanStartTalk(group, 0))
                continue;
            Main.SaveManager.SetMapTalk(group);
            await talkController.SimpleStartTalkAsync(group!, 0, TALK_DELAY);
            if (!Object.IsActive)
                return;
        }
    }

    private void UpdateArrows()
    {
        ui.SetStoreArrowVisible(Main.ResourceManager.GetCurrentStoreLoreTalks().Length > 0);
        ui.SetMapArrowVisible(Main.ResourceManager.GetMapMeta(VanillaMapID.ombrevale)?.loreTalks?.GetLoreTalks(Main.SaveManager).Length > 0);
    }

    private void OnButtonClick(MapUI.ButtonType type)
    {
        switch (type)
        {
            case MapUI.ButtonType.Back:
                Main.Scene.DisplayMainmenu();
                Main.SaveManager.SaveToFile();
                break;
            case MapUI.ButtonType.Almanac:
                Main.Scene.DisplayAlmanac(ReturnHere());
                break;
            case MapUI.ButtonType.Store:
                Main.Scene.DisplayStore(ReturnHere(), true);
                break;
            case MapUI.ButtonType.Map:
                Main.Scene.DisplayMap(VanillaMapID.ombrevale);
                break;
            case MapUI.ButtonType.Setting:
                ui.SetOptionsDialogActive(true);
                ui.OptionsDialog.ResetPosition();
                optionDialogController.Open(new OptionContextMap());
                break;
        }
    }

    private Action ReturnHere()
    {
        var map = MapID!;
        return () => Main.Scene.DisplayMap(map);
    }

    private void OnOptionsDialogClose(bool needsReload)
    {
        ui.SetOptionsDialogActive(false);
        if (needsReload)
            ReloadMap();
    }

    private static string Translate(string text, params object?[] args) => Main.LanguageManager.GetText(text, args);
}
