namespace Lumo.Vanilla.GameContent.Areas;

/// <summary>The lawn by day, where the miner watches.</summary>
[AutoAreaDefinition(VanillaAreaNames.day)]
public class Day(string nsp, string name) : AreaDefinition(nsp, name)
{
    public override void Setup(LevelEngine level)
    {
        base.Setup(level);
        level.Spawn(VanillaEffectID.miner, new Vector3(600, 0, 60), null);
    }
}
