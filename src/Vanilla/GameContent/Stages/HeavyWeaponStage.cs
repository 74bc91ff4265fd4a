namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.heavyWeapon)]
public class HeavyWeaponStage(string nsp, string name) : HeavyWeaponStageBase(nsp, name)
{
    protected override NamespaceID[] GetBlueprintsID() =>
        [VanillaBlueprintID.heavyWeaponFlashbang, VanillaBlueprintID.heavyWeaponRapid, VanillaBlueprintID.heavyWeaponSpread];
}
