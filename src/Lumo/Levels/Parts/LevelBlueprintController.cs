/*
 * Mirrors the level's seed packs as cards with views. The engine's events, hooked up in
 * AddEngineCallbacks, create and remove cards, and the update methods pass each tick and frame on
 * to them. Classic cards sit in an array with fixed slots and holes, while belt cards sit in a
 * list that closes up, so only their indexes shift. The slot count has to be set before a classic
 * card is created.
 */
namespace Lumo.Levels.Parts;

/// <summary>Keeps a card for each blueprint of the running level, in its slot or on the belt.</summary>
public sealed partial class LevelBlueprintController : LevelControllerPart
{
    /// <summary>How fast the belt runs; 1 as usual.</summary>
    public float conveyorSpeed = 1;

    // Slots without a blueprint have no card.
    private ClassicBlueprintController?[] classicBlueprints = [];
    private readonly List<ConveyorBlueprintController> conveyorBlueprints = [];

    private ILevelBlueprintRuntimeUI Bar => UI.Blueprints;

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        Bar.SetConveyorMode(false);
    }

    public override void AddEngineCallbacks(LevelEngine level)
    {
        level.OnSeedAdded += CreateClassicSeedController;
        level.OnSeedRemoved += DestroyClassicSeedController;
        level.OnSeedSlotCountChanged += UpdateUIClassicBlueprintCount;
        level.OnConveyorSeedAdded += CreateConveyorSeedController;
        level.OnConveyorSeedRemoved += DestroyConveyorSeedController;
        level.OnConveyorSeedSlotCountChanged += UpdateUIConveyorBlueprintCount;
    }

    /// <summary>
    /// Takes off the same handlers that AddEngineCallbacks put on. A handler added there needs its
    /// counterpart here, or it goes on reacting to the old level.
    /// </summary>
    public override void RemoveEngineCallbacks(LevelEngine level)
    {
        level.OnConveyorSeedSlotCountChanged -= UpdateUIConveyorBlueprintCount;
        level.OnConveyorSeedRemoved -= DestroyConveyorSeedController;
        level.OnConveyorSeedAdded -= CreateConveyorSeedController;
        level.OnSeedSlotCountChanged -= UpdateUIClassicBlueprintCount;
        level.OnSeedRemoved -= DestroyClassicSeedController;
        level.OnSeedAdded -= CreateClassicSeedController;
    }

    public override void UpdateLogic()
    {
        foreach (var card in classicBlueprints)
            card?.UpdateFixed();
        // The list is looped over directly, so a card must not add or remove belt cards during its
        // update, or foreach throws.
        foreach (var card in conveyorBlueprints)
            card.UpdateFixed();
    }

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        // Cards get game time: a frame of 0.02 seconds at double speed counts as 0.04.
        foreach (var card in classicBlueprints)
            card?.UpdateFrame(deltaTime * simulationSpeed);
        foreach (var card in conveyorBlueprints)
            card.UpdateFrame(deltaTime * simulationSpeed);
    }

    public void SetUIConveyorMode(bool mode)
    {
        Bar.SetConveyorMode(mode);
        // Both counts are sent again after the switch, so that the bar shows the right number of
        // slots in its new mode.
        UpdateUIClassicBlueprintCount(Level.GetSeedSlotCount());
        UpdateUIConveyorBlueprintCount(Level.GetConveyorSlotCount());
    }

    public void ForceUpdateBlueprintHotkeyTexts()
    {
        foreach (var card in classicBlueprints)
            card?.ForceUpdateBlueprintHotkeyText();
        foreach (var card in conveyorBlueprints)
            card.ForceUpdateBlueprintHotkeyText();
    }

    public ClassicBlueprintController? GetClassicBlueprintController(int index) =>
        (uint)index < (uint)classicBlueprints.Length ? classicBlueprints[index] : null;
    public ConveyorBlueprintController? GetConveyorBlueprintController(int index) =>
        (uint)index < (uint)conveyorBlueprints.Count ? conveyorBlueprints[index] : null;
    /// <summary>
    /// The same index means a belt card in conveyor mode and a slot otherwise; null if there is no
    /// card.
    /// </summary>
    public RuntimeBlueprintController? GetCurrentBlueprintControllerByIndex(int index) =>
        Level.IsConveyorMode() ? GetConveyorBlueprintController(index) : GetClassicBlueprintController(index);

    public void SetConveyorBlueprintUIPosition(int index, float position) => Bar.SetConveyorBlueprintNormalizedPosition(index, position);
    public float GetConveyorSpeed() => conveyorSpeed;
    public void DestroyClassicBlueprintAt(int index) => Bar.DestroyClassicBlueprintAt(index);
    public void DestroyConveyorBlueprintAt(int index) => Bar.DestroyConveyorBlueprintAt(index);

    private void CreateClassicSeedController(int index)
    {
        // An empty slot gets no card, and its entry stays null.
        if (Level.GetSeedPackAt(index) is not { } seedPack)
            return;
        var view = Bar.CreateClassicBlueprint();
        Bar.InsertClassicBlueprint(index, view);
        Bar.ForceAlignBlueprint(index);
        var card = view.Object.Add<ClassicBlueprintController>();
        card.Init(Controller, view, index, seedPack);
        classicBlueprints[index] = card;
    }

    private void DestroyClassicSeedController(int index)
    {
        if (GetClassicBlueprintController(index) is not { } card)
            return;
        card.Unload();
        DestroyClassicBlueprintAt(index);
        // The slot itself remains, so the cards behind it keep their indexes, unlike on the belt.
        classicBlueprints[index] = null;
    }

    private void CreateConveyorSeedController(int index)
    {
        if (Level.GetConveyorSeedPackAt(index) is not { } seedPack)
            return;
        var view = Bar.ConveyBlueprint();
        Bar.InsertConveyorBlueprint(index, view);
        // Makes room before the insertion: with A, B, C at 0, 1, 2 and a new card at 1, B goes to
        // 2 and C to 3. The new card is not in the list yet and so is not counted up.
        for (var i = index; i < conveyorBlueprints.Count; i++)
            conveyorBlueprints[i].Index++;
        var card = view.Object.Add<ConveyorBlueprintController>();
        card.Init(Controller, view, index, seedPack);
        conveyorBlueprints.Insert(index, card);
    }

    private void DestroyConveyorSeedController(int index)
    {
        if (GetConveyorBlueprintController(index) is not { } card)
            return;
        card.Unload();
        DestroyConveyorBlueprintAt(index);
        conveyorBlueprints.RemoveAt(index);
        // Closes the gap: after the card at 1 is gone, the one that had index 2 gets 1, which is
        // its place in the list again.
        for (var i = index; i < conveyorBlueprints.Count; i++)
            conveyorBlueprints[i].Index--;
    }

    private void UpdateUIClassicBlueprintCount(int count)
    {
        // Resize keeps the cards that fit and fills new slots with null, which stands for a slot
        // without a blueprint.
        Array.Resize(ref classicBlueprints, count);
        Bar.SetClassicBlueprintSlotCount(count);
    }

    private void UpdateUIConveyorBlueprintCount(int count) => Bar.SetConveyorBlueprintSlotCount(count);
}
