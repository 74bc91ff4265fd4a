/*
 * Moves a card along the belt and keeps it behind the one before it. UpdateFixed changes Position
 * once a tick, and UpdateFrame hands it to the bar, which places the card. Position is part of the
 * saved state, so a loaded card resumes where it was.
 */
namespace Lumo.Levels.Blueprints;

/// <summary>The card of a blueprint on the belt.</summary>
public sealed class ConveyorBlueprintController : RuntimeBlueprintController
{
    /// <summary>At its usual pace, the belt goes on by one card in so many ticks.</summary>
    private const float TICKS_PER_CARD = 45;

    /// <summary>In cards from the belt's end.</summary>
    public float Position { get; private set; }

    public override void Init(LevelController controller, Blueprint card, int index, SeedPack seedPack)
    {
        base.Init(controller, card, index, seedPack);
        // A new card enters at the far end, one full belt length away from the end it travels to.
        Position = seedPack.Level.GetConveyorSlotCount();
    }

    public override BlueprintViewData GetBlueprintViewData() => base.GetBlueprintViewData() with { cost = string.Empty };

    public override void UpdateFixed()
    {
        base.UpdateFixed();
        var bar = Controller.BlueprintController;
        // The nearest it may come: one card behind its predecessor, or the belt's end if there is
        // none. At speed 1 it moves 1/45 a tick, but with the predecessor at 2 it stops at 3. A
        // card closer than that is pushed back.
        var least = bar.GetConveyorBlueprintController(Index - 1) is { } before ? before.Position + 1 : 0;
        Position = MathF.Max(least, Position - bar.GetConveyorSpeed() / TICKS_PER_CARD);
    }

    public override void UpdateFrame(float deltaTime)
    {
        base.UpdateFrame(deltaTime);
        var card = GetBlueprintUI();
        // Cards on the belt show no recharge and are not greyed out, so both are set to fixed
        // values.
        card.SetRecharge(0);
        card.SetDisabled(false);
        card.SetTwinkleAlpha(ShouldBlueprintTwinkle() ? Controller.GetTwinkleAlpha() : 0);
        card.SetSelected(SeedPack.Level.IsHoldingConveyorBlueprint(Index));
        Controller.BlueprintController.SetConveyorBlueprintUIPosition(Index, Position);
    }

    public override bool IsInConveyor() => true;
    protected override SerializableBlueprintController CreateSerializable() => new SerializableConveyorBlueprintController { position = Position };

    protected override void LoadSerializable(SerializableBlueprintController seri)
    {
        if (seri is SerializableConveyorBlueprintController saved)
            Position = saved.position;
    }
}
