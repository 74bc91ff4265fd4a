/*
 * Gives the level one place to reach its blueprints, whether they lie in slots or on a belt. The
 * classic methods pass to the BlueprintArray and the conveyor ones to the Conveyor; isConveyor
 * only records the mode and decides which of them GetCurrentModeBlueprint asks. Pointer events of
 * both sets meet in one event. For either set, the slot count comes first, then cards are created,
 * inserted and placed.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Blueprints;

/// <summary>The blueprints of a running level, in slots or on a belt.</summary>
public sealed class LevelUIBlueprints : Component, ILevelBlueprintRuntimeUI
{
    public BlueprintArray? blueprints;
    public Conveyor? conveyor;
    public SceneObject? blueprintClassicEnabledObj;
    public SceneObject? blueprintConveyorEnabledObj;

    /// <summary>Seen only while blueprints lie in slots.</summary>
    public List<SceneObject> blueprintClassicModeObjects = [];

    /// <summary>Seen only while blueprints lie on the belt.</summary>
    public List<SceneObject> blueprintConveyorModeObjects = [];

    /// <summary>What lies over the choosing panel while one chooses, and under other things in battle.</summary>
    public List<SortingGroup> blueprintSortingCanvases = [];
    public string battleSortingLayer = "FrontUI";
    public string choosingSortingLayer = "FrontUI";

    private bool isConveyor;

    /// <summary>The last one tells whether the card lies on the belt.</summary>
    public event Action<int, PointerEvent, PointerInteraction, bool>? OnBlueprintPointerInteraction;

    public void SetBlueprintsActive(bool visible)
    {
        blueprintClassicEnabledObj!.Active = visible;
        blueprintConveyorEnabledObj!.Active = visible;
    }

    /// <summary>
    /// Switches only the objects listed for the two modes. Cards are neither moved between the sets
    /// nor destroyed.
    /// </summary>
    public void SetConveyorMode(bool value)
    {
        isConveyor = value;
        foreach (var thing in blueprintClassicModeObjects)
            thing.Active = !value;
        foreach (var thing in blueprintConveyorModeObjects)
            thing.Active = value;
    }

    public bool IsConveyorMode() => isConveyor;
    public Blueprint? GetCurrentModeBlueprint(int index) => isConveyor ? GetConveyorBlueprintAt(index) : GetClassicBlueprintAt(index);

    public void SetSortingToChoosing(bool choosing)
    {
        foreach (var canvas in blueprintSortingCanvases)
            canvas.SortingLayerName = choosing ? choosingSortingLayer : battleSortingLayer;
    }

    /// <summary>
    /// Set this before inserting, since the array drops a card whose index is not below its count.
    /// </summary>
    public void SetClassicBlueprintSlotCount(int count) => blueprints!.SetSlotCount(count);
    public Blueprint CreateClassicBlueprint() => blueprints!.CreateBlueprint();
    /// <summary>
    /// A card that already holds the slot is taken out but not destroyed. The new one glides to its
    /// place over the next frames, unless ForceAlignBlueprint puts it there at once.
    /// </summary>
    public void InsertClassicBlueprint(int index, Blueprint blueprint) => blueprints!.InsertBlueprint(index, blueprint);
    public bool RemoveClassicBlueprint(Blueprint blueprint) => blueprints!.RemoveBlueprint(blueprint);
    public void RemoveClassicBlueprintAt(int index) => blueprints!.RemoveBlueprintAt(index);
    public bool DestroyClassicBlueprint(Blueprint blueprint) => blueprints!.DestroyBlueprint(blueprint);
    public void DestroyClassicBlueprintAt(int index) => blueprints!.DestroyBlueprintAt(index);
    public Blueprint? GetClassicBlueprintAt(int index) => blueprints!.GetBlueprintAt(index);
    public int GetClassicBlueprintIndex(Blueprint blueprint) => blueprints!.GetBlueprintIndex(blueprint);
    public void ForceAlignBlueprint(int index) => blueprints!.ForceAlign(index);
    /// <summary>
    /// Worked out from the offset and cell size, not from a card, so it also serves for an empty
    /// slot or a card that is still gliding.
    /// </summary>
    public Vector3 GetClassicBlueprintPosition(int index) => blueprints!.GetBlueprintPosition(index);

    public Blueprint ConveyBlueprint() => conveyor!.CreateBlueprint();
    public void InsertConveyorBlueprint(int index, Blueprint blueprint) => conveyor!.InsertBlueprint(index, blueprint);
    public bool DestroyConveyorBlueprint(Blueprint blueprint) => conveyor!.DestroyBlueprint(blueprint);
    public void DestroyConveyorBlueprintAt(int index) => conveyor!.DestroyBlueprintAt(index);
    public Blueprint? GetConveyorBlueprintAt(int index) => conveyor!.GetBlueprintAt(index);
    public int GetConveyorBlueprintIndex(Blueprint blueprint) => conveyor!.GetBlueprintIndex(blueprint);
    public void SetConveyorBlueprintSlotCount(int count) => conveyor!.SetSlotCount(count);
    /// <summary>
    /// The belt has no gliding of its own, so the caller moves each card. Position 0 is the start
    /// anchor; with 5 slots, 2 lies halfway to the end anchor and 5 a quarter of the way beyond it.
    /// </summary>
    public void SetConveyorBlueprintNormalizedPosition(int index, float position) => conveyor!.SetBlueprintNormalizedPosition(index, position);

    protected override void OnCreate()
    {
        // Each set has its own numbers, so one index can mean two cards. The added flag, false for
        // slots and true for the belt, tells them apart.
        blueprints!.OnBlueprintPointerInteraction += (index, pointer, interaction) => OnBlueprintPointerInteraction?.Invoke(index, pointer, interaction, false);
        conveyor!.OnBlueprintPointerInteraction += (index, pointer, interaction) => OnBlueprintPointerInteraction?.Invoke(index, pointer, interaction, true);
    }
}
