using System.Collections;
using Lumo.Platform.Routines;

namespace Lumo.Levels;

// From nothing to the first tick of the battle.
public sealed partial class LevelController
{
    private NamespaceID startAreaID = null!;
    private NamespaceID startStageID = null!;

    public void SetStartStage(NamespaceID area, NamespaceID stage) => (startAreaID, startStageID) = (area, stage);
    public NamespaceID GetStartAreaID() => startAreaID;
    public NamespaceID GetStartStageID() => startStageID;
    public int GetCurrentFlag() => level.CurrentFlag;

    /// <summary>Makes a new level. The same seed gives the same battle; 0 stands for one drawn by chance.</summary>
    public void InitLevel(GlobalGame game, NamespaceID areaID, NamespaceID stageID, int seed)
    {
        SetActive(true);
        RNG = CreateOwnRNG();
        var created = new LevelEngine(game, game, builtinCollisionSystem);
        level = created;
        InitLevelEngine(created, game, areaID, stageID);
        created.Init(areaID, stageID, new LevelOption
        {
            LeftFaction = SelfFaction, RightFaction = EnemyFaction, CardSlotCount = 10, StarshardSlotCount = 10, MaxEnergy = 9990,
        }, seed);
        created.SetArtifactRNG(created.CreateRNG());
        Grids.CreateGridControllers();
        created.Setup();
        Phase = LevelPhase.Preparation;
        UpdateUIAtLevelInit();
        Tools.UpdateToolUIUnlockedActive();
        Light.UpdateLighting();
    }

    /// <summary>Binds a level, new or restored, to this screen.</summary>
    public void InitLevelEngine(LevelEngine engine, GlobalGame game, NamespaceID areaID, NamespaceID stageID)
    {
        ApplyComponents(engine);
        AddLevelCallbacks(engine);
        levelRaycaster!.Init(engine);
        Scenery.CreateLevelModel(areaID, stageID);
        engine.IsRerun = Main.SaveManager.IsLevelCleared(stageID);
    }

    public void StartLevelIntro(float delay) => Unawaited.Do(() => StartLevelIntroAsync(delay));

    public async Task StartLevelIntroAsync(float delay)
    {
        if (delay > 0)
            await Main.CoroutineManager.DelaySeconds(delay);
        CameraRig.SetCameraPosition((LevelCameraPosition)level.StageDefinition.GetStartCameraPosition());
        await Talks.StartLevelIntroDialog();
        level.BeginLevel();
    }

    /// <summary>Opens the level as its stage wants it.</summary>
    public void StartLevelIntroTransition()
    {
        // A lesson has become the day that it was about.
        HUD.UpdateLevelName();
        switch (level.StageDefinition.GetStartTransition() ?? LevelTransitions.DEFAULT)
        {
            case LevelTransitions.INSTANT:
                StartInstantly();
                break;
            case LevelTransitions.TO_LAWN:
                Run(GameStartToLawnInstantTransition());
                break;
            default:
                Run(GameStartDefaultTransition());
                break;
        }
    }

    public IEnumerator GameStartToLawnTransition()
    {
        yield return MoveCameraToLawn();
        UpdateDifficulty();
        PrepareForBattle();
        yield return new WaitSeconds(0.5f);
        HUD.PlayReadySetBuild();
    }

    /// <summary>The battle begins. It can do so only once.</summary>
    public void StartGame()
    {
        if (IsGameStarted())
            return;
        level.ResetHeldItem();
        level.RemovePreviewEnemies();
        level.SetStarshardSlotCount(Main.SaveManager.GetStarshardSlots());
        BlueprintChoosePart.ApplyChoose();
        UpdateDifficulty();
        ui!.SetBlueprintsSortingToChoosing(false);
        foreach (var part in parts)
            part.PostLevelStart();
        level.Start();
        SetGameStarted(true);
        UpdateFocusLost(hasFocus);
    }

    /// <summary>Follows the player's choice until the first flag is passed.</summary>
    public void UpdateDifficulty()
    {
        if (level.CurrentFlag < 1)
            level.SetDifficulty(Main.OptionsManager.GetDifficulty());
        GetUIPreset().SetDifficulty(Game.GetDifficultyName(level.Difficulty));
    }

    private static RandomGenerator CreateOwnRNG() => new(Guid.NewGuid().GetHashCode());

    private void ApplyComponents(LevelEngine engine)
    {
        var hand = new HeldItemComponent(engine, HeldItem.GetHeldItemModelInterface());
        hand.OnTaken += HeldItem.SetHeldItemUI;
        var artifacts = new ArtifactComponent(engine);
        artifacts.OnArtifactHighlighted += slot => GetUIPreset().HighlightArtifact(slot);
        var blueprints = new BlueprintComponent(engine);
        blueprints.OnConveyorModeChanged += BlueprintController.SetUIConveyorMode;

        engine.AddComponent(new AdviceComponent(engine, this));
        engine.AddComponent(hand);
        engine.AddComponent(new AreaComponent(engine, this));
        engine.AddComponent(new UIComponent(engine, this));
        engine.AddComponent(new LogicComponent(engine, this));
        engine.AddComponent(new SoundComponent(engine, this));
        engine.AddComponent(new TalkComponent(engine, this));
        engine.AddComponent(new MusicComponent(engine, this));
        engine.AddComponent(new MoneyComponent(engine));
        engine.AddComponent(new LightComponent(engine));
        engine.AddComponent(artifacts);
        engine.AddComponent(blueprints);
    }

    private void AddLevelCallbacks(LevelEngine engine)
    {
        engine.OnGameOver += OnGameOverCallback;
        engine.OnClear += OnClearCallback;
        engine.AddTrigger(LevelCallbacks.POST_LEVEL_CLEAR, (_, _) => SaveVictory(), Priorities.LAST);
        foreach (var part in parts)
            part.AddEngineCallbacks(engine);
    }

    private void StartInstantly()
    {
        CameraRig.SetCameraPosition(LevelCameraPosition.Lawn);
        UpdateDifficulty();
        PrepareForBattle();
        StartGame();
    }

    private void PrepareForBattle()
    {
        Game.RunCallback(LogicLevelCallbacks.PRE_BATTLE, new(level));
        level.PrepareForBattle();
    }

    private IEnumerator GameStartToLawnInstantTransition()
    {
        Main.MusicManager.Play(LogicMusicID.choosing);
        yield return new WaitSeconds(1);
        yield return MoveCameraToLawn();
        yield return new WaitSeconds(0.5f);
        StartGame();
    }

    private IEnumerator GameStartDefaultTransition()
    {
        Main.MusicManager.Play(LogicMusicID.choosing);
        level.CreatePreviewEnemies(LevelPositions.GetEnemySpawnRect());
        yield return new WaitSeconds(1);
        yield return MoveCameraToChoose();
        yield return new WaitSeconds(1);

        UpdateDifficulty();
        HUD.UpdateLevelName();
        HUD.UpdateEnergy();
        level.UpdatePersistentLevelUnlocks();
        var innate = Game.GetInnateBlueprints();
        var contraptions = GetChoosableContraptions();
        var slots = level.GetSeedSlotCount();
        if (level.NeedBlueprints() && (slots < contraptions.Length + innate.Length || Main.SaveManager.GetUnlockedArtifacts().Length > 0))
        {
            Entities.UpdateEntityHeldTargetColliders(HeldTargetFlag.Enemy);
            BlueprintChoosePart.ShowBlueprintChoosePanel(contraptions);
            var preset = GetUIPreset();
            preset.SetUIVisibleState(LevelUIPreset.VisibleState.ChoosingBlueprints);
            preset.SetReceiveRaycasts(false);
            yield return new WaitSeconds(0.5f);
            preset.SetReceiveRaycasts(true);
            yield break;
        }

        BlueprintChooseItem[] chosen =
        [
            .. innate.Select(static id => new BlueprintChooseItem(id, innate: true)),
            .. contraptions.Take(slots).Select(static id => new BlueprintChooseItem(id)),
        ];
        level.SetupBattleBlueprints(chosen);
        Game.RunCallback(LogicLevelCallbacks.POST_BLUEPRINT_SELECTION, new(level, chosen));
        yield return GameStartToLawnTransition();
    }

    private NamespaceID[] GetChoosableContraptions() =>
        [.. Main.SaveManager.GetUnlockedContraptions().Where(id => Main.ResourceManager.IsContraptionInAlmanac(id))];

    // What is shown from the beginning.
    private void UpdateUIAtLevelInit()
    {
        GetUIPreset().UpdateFrame(0);
        Tools.SetStarshardIcon();
        HUD.UpdateHotkeyTexts();
    }
}
