namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>For trying things out.</summary>
[AutoCommandDefinition(VanillaCommandNames.test)]
public class Test(string nsp, string name) : LevelCommand(nsp, name)
{
    private const int PARATROOPERS = 3;

    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        switch (parameters[0])
        {
            case "spawnenemies":
                SpawnEnemies(level, parameters.Length > 1 ? CommandUtility.ParseOptionalInt(parameters[1], 0) : 0);
                break;
            case "armor":
                Equip(level, LogicArmorSlots.main, ParseID(parameters[1]));
                break;
            case "shield":
                Equip(level, LogicArmorSlots.shield, ParseID(parameters[1]));
                break;
            case "paratroops":
                Ship.SpawnParatroops(level, PARATROOPERS);
                break;
            case "wave":
                level.CurrentWave = ParseHelper.ParseInt(parameters[1]);
                break;
            case "flags":
                level.CurrentFlag = ParseHelper.ParseInt(parameters[1]);
                level.UpdateLevelName();
                break;
        }
    }

    private static void Equip(LevelEngine level, NamespaceID slot, NamespaceID armor)
    {
        foreach (var enemy in level.FindEntities(entity => entity.Type == EntityTypes.ENEMY))
            enemy.EquipArmorTo(slot, armor);
    }

    // A page of them, in every other column.
    private static void SpawnEnemies(LevelEngine level, int page)
    {
        var half = level.GetMaxColumnCount() / 2;
        if (page < 0)
            return;
        var count = level.GetMaxLaneCount() * half;
        var enemies = level.Content.GetAllEntityDefinitions().Where(entity => entity.Type == EntityTypes.ENEMY).Skip(count * page).Take(count);
        foreach (var (i, enemy) in enemies.Index())
            level.Spawn(enemy, level.GetEntityGridPosition(i % half * 2 + 1, i / half), null);
    }
}
