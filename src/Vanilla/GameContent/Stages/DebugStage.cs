namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A lawn to try things on: rich, safe and without waves.</summary>
[AutoStageDefinition(VanillaStageNames.debug)]
public class DebugStage(string nsp, string name) : StageDefinition(nsp, name)
{
    private const float ENERGY = 9990;
    private const int ARTIFACT_SLOTS = 3;
    private const int STARSHARD_SLOTS = 5;

    private static readonly NamespaceID[] blueprints =
    [
        VanillaContraptionID.dispenser, VanillaContraptionID.tnt, VanillaContraptionID.obsidian, VanillaContraptionID.gravityPad,
        VanillaContraptionID.forcePad, VanillaContraptionID.beacon, VanillaContraptionID.skywardBeacon,
        VanillaEnemyID.zombie, VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.mesmerizer,
    ];

    public override void OnStart(LevelEngine level)
    {
        base.OnStart(level);
        level.SetEnergy(ENERGY);
        level.GiveBlueprints(blueprints);
        level.SetArtifactSlotCount(ARTIFACT_SLOTS);
        level.LevelProgressVisible = true;
        level.SetProgressBarToBoss(VanillaProgressBarID.lockedChest);
        level.SetTriggerActive(true);
        level.SetStarshardSlotCount(STARSHARD_SLOTS);
        level.RefreshCarts();
        level.AddBuff(VanillaBuffID.Level.debugEnergy);
        level.AddBuff(VanillaBuffID.Level.debugGodmode);
        level.AddBuff(VanillaBuffID.Level.debugNoRecharge);
        level.AddBuff(VanillaBuffID.Level.debugStarshard);
    }

    public override void OnUpdate(LevelEngine level)
    {
        base.OnUpdate(level);
        level.CheckGameOver();
    }
}
