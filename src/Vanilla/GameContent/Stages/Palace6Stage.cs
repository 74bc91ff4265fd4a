namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.palace6)]
public class Palace6Stage(string nsp, string name) : HeavyWeaponStageBase(nsp, name)
{
    protected override NamespaceID[] GetBlueprintsID() =>
        [VanillaBlueprintID.heavyWeaponNuke, VanillaBlueprintID.heavyWeaponRapid, VanillaBlueprintID.heavyWeaponSpread];
}
