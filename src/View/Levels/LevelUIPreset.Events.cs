/*
 * Gathers what the player does in one layout and raises it again as events of the preset, so that
 * listeners need not know the slots, panels and receivers. OnCreate hooks these parts once. The
 * start of the game comes through CallStartGame instead, and the artifact events through hooks
 * that are added and removed with the items of the artifact list.
 */
using Lumo.Platform.Pointers;

namespace Lumo.View.Levels;

public sealed partial class LevelUIPreset
{
    public event Action<LawnArea, PointerEvent, PointerInteraction>? OnRaycastReceiverPointerInteraction;
    public event Action<PointerEvent>? OnPickaxePointerEnter;
    public event Action<PointerEvent>? OnPickaxePointerExit;
    public event Action<PointerEvent>? OnPickaxePointerDown;
    public event Action<PointerEvent>? OnTriggerPointerEnter;
    public event Action<PointerEvent>? OnTriggerPointerExit;
    public event Action<PointerEvent>? OnTriggerPointerDown;
    public event Action<PointerEvent>? OnStarshardPointerDown;
    /// <summary>
    /// Carries the artifact's index in the list at the time of the event.
    /// </summary>
    public event Action<int>? OnArtifactPointerEnter;
    public event Action<int>? OnArtifactPointerExit;

    /// <summary>The last one tells whether the card lies on the conveyor.</summary>
    public event Action<int, PointerEvent, PointerInteraction, bool>? OnBlueprintPointerInteraction;
    public event Action? OnStartGameCalled;
    public event Action? OnMenuButtonClick;
    public event Action? OnSpeedUpButtonClick;

    protected override void OnCreate()
    {
        // It runs in the time of the level.
        animator!.Enabled = false;
        // Listeners get the area and not the receiver, so two receivers with the same area cannot
        // be told apart.
        foreach (var receiver in receivers)
            receiver.OnPointerInteraction += (sender, pointer, interaction) =>
                OnRaycastReceiverPointerInteraction?.Invoke(sender.GetArea(), pointer, interaction);
        starshardPanel!.OnPointerDown += pointer => OnStarshardPointerDown?.Invoke(pointer);
        pickaxeSlot!.OnPointerEnter += pointer => OnPickaxePointerEnter?.Invoke(pointer);
        pickaxeSlot.OnPointerExit += pointer => OnPickaxePointerExit?.Invoke(pointer);
        pickaxeSlot.OnPointerDown += pointer => OnPickaxePointerDown?.Invoke(pointer);
        Listen(triggerSlot!);
        // The conveyor's slot may be missing or be the very same slot; hooked twice, one press
        // would raise OnTriggerPointerDown twice.
        if (triggerSlotConveyor is not null && triggerSlotConveyor != triggerSlot)
            Listen(triggerSlotConveyor);
        menuButton!.OnClick += () => OnMenuButtonClick?.Invoke();
        speedUpButton!.OnClick += () => OnSpeedUpButtonClick?.Invoke();
        Blueprints.OnBlueprintPointerInteraction += (index, pointer, interaction, isConveyor) =>
            OnBlueprintPointerInteraction?.Invoke(index, pointer, interaction, isConveyor);
    }

    /// <summary>
    /// Both slots feed the same three events, which do not tell which slot it was;
    /// GetCurrentTriggerUI gives the one in use.
    /// </summary>
    private void Listen(TriggerSlot slot)
    {
        slot.OnPointerEnter += pointer => OnTriggerPointerEnter?.Invoke(pointer);
        slot.OnPointerExit += pointer => OnTriggerPointerExit?.Invoke(pointer);
        slot.OnPointerDown += pointer => OnTriggerPointerDown?.Invoke(pointer);
    }
}
