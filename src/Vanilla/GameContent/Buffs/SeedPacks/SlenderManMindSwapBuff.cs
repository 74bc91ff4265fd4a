/*
 * Plays a mind swap model over a blueprint for 30 steps and changes its definition halfway
 * through. The giver must store the target ID on the buff before then.
 */
namespace Lumo.Vanilla.GameContent.Buffs.SeedPacks;

/// <summary>Turns a blueprint into another one before the player's eyes.</summary>
[AutoBuffDefinition(VanillaBuffNames.SeedPack.slendermanMindSwap)]
public class SlenderManMindSwapBuff : CountdownBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<NamespaceID> PROP_TARGET_ID = new("TargetID");

    private const int TIME = 30;
    private const int TRANSFORM_TIME = 15;

    public SlenderManMindSwapBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, TIME) =>
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.mindSwap, VanillaModelID.mindSwap);

    protected override void Update(Buff buff, int remaining)
    {
        // An exact match, so the change happens once as the count passes 15.
        if (remaining == TRANSFORM_TIME)
            TransformBlueprint(buff);
        base.Update(buff, remaining);
    }

    public static void TransformBlueprint(Buff buff)
    {
        var level = buff.Level;
        // Without a pack, a target or a known definition, nothing is changed at all.
        if (buff.GetSeedPack() is not { } pack || buff.GetProperty(PROP_TARGET_ID) is not { } target
            || level.Content.GetSeedDefinition(target) is not { } seed)
            return;
        pack.ChangeDefinition(seed);
        if (pack.GetDrawnConveyorSeed() is { } drawn)
        {
            // The card drawn from the conveyor goes back to the discard pile, and the link is
            // cleared so it is not returned again.
            level.PutSeedToConveyorDiscardPile(drawn, 1);
            pack.SetDrawnConveyorSeed(null);
        }

        // The hand was holding the old blueprint, so it is emptied.
        if (level.IsHoldingBlueprint(pack))
            level.ResetHeldItem();
    }
}
