namespace Lumo.Vanilla.GameContent.Buffs.SeedPacks;

/// <summary>Turns a blueprint into another one before the player's eyes.</summary>
[AutoBuffDefinition(VanillaBuffNames.SeedPack.slendermanMindSwap)]
public class SlenderManMindSwapBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<NamespaceID> PROP_TARGET_ID = new("TargetID");

    private const int TIME = 30;
    private const int TRANSFORM_TIME = 15;

    public SlenderManMindSwapBuff(string nsp, string name) : base(nsp, name) =>
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.mindSwap, VanillaModelID.mindSwap);

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMEOUT, TIME);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var remaining = buff.CountDown(PROP_TIMEOUT);
        if (remaining == TRANSFORM_TIME)
            TransformBlueprint(buff);
        else if (remaining <= 0)
            buff.Remove();
    }

    public static void TransformBlueprint(Buff buff)
    {
        var level = buff.Level;
        if (buff.GetSeedPack() is not { } pack || buff.GetProperty(PROP_TARGET_ID) is not { } target
            || level.Content.GetSeedDefinition(target) is not { } seed)
            return;
        pack.ChangeDefinition(seed);
        if (pack.GetDrawnConveyorSeed() is { } drawn)
        {
            level.PutSeedToConveyorDiscardPile(drawn, 1);
            pack.SetDrawnConveyorSeed(null);
        }

        if (level.IsHoldingBlueprint(pack))
            level.ResetHeldItem();
    }
}
