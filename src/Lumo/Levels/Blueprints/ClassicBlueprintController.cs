/*
 * Shows a slot's recharge on its card. UpdateFixed compares the pack's recharge with its maximum
 * each tick and flashes the card when it becomes ready, while UpdateFrame redraws shade, selection
 * and twinkle. The ready state is saved, so that loading does not cause a flash of its own.
 */
namespace Lumo.Levels.Blueprints;

/// <summary>The card of a blueprint in its slot, which has to recharge.</summary>
public sealed class ClassicBlueprintController : RuntimeBlueprintController
{
    /// <summary>Whether it was ready at the last tick.</summary>
    public bool CurrentRecharged { get; private set; }

    private ClassicSeedPack Pack => (ClassicSeedPack)SeedPack;

    public override void UpdateFixed()
    {
        base.UpdateFixed();
        var recharged = Pack.GetRecharge() >= Pack.GetMaxRecharge();
        // Only the change to ready flashes, not each tick spent ready.
        if (recharged == CurrentRecharged)
            return;
        CurrentRecharged = recharged;
        if (recharged)
            GetBlueprintUI().RechargeFlash();
    }

    public override void UpdateFrame(float deltaTime)
    {
        base.UpdateFrame(deltaTime);
        var card = GetBlueprintUI();
        var most = Pack.GetMaxRecharge();
        // The share still to wait: 1 for an empty recharge, 0 for a full one. A maximum of zero
        // would divide by zero, so it counts as ready.
        card.SetRecharge(most == 0 ? 0 : 1 - Pack.GetRecharge() / most);
        card.SetDisabled(!CanPick());
        card.SetTwinkleAlpha(ShouldBlueprintTwinkle() ? Controller.GetTwinkleAlpha() : 0);
        card.SetSelected(SeedPack.Level.IsHoldingClassicBlueprint(Index));
        card.UpdateAnimation(deltaTime);
    }

    public override bool IsInConveyor() => false;

    protected override void OnDeactive()
    {
        base.OnDeactive();
        // Forgets the state, so a pack that is ready flashes again at the first tick after
        // reactivation.
        CurrentRecharged = false;
    }

    protected override SerializableBlueprintController CreateSerializable() => new SerializableClassicBlueprintController { recharged = CurrentRecharged };

    protected override void LoadSerializable(SerializableBlueprintController seri)
    {
        if (seri is SerializableClassicBlueprintController saved)
            CurrentRecharged = saved.recharged;
    }
}
