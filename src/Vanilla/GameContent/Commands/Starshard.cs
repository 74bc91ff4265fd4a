namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Gives starshards, or takes them.</summary>
[AutoCommandDefinition(VanillaCommandNames.starshard)]
public class Starshard(string nsp, string name) : LevelCommand(nsp, name)
{
    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        var count = ParseHelper.ParseInt(parameters[1]);
        if (parameters[0] == "set")
            level.SetStarshardCount(count);
        else if (parameters[0] == "add")
            level.AddStarshardCount(count);
    }
}
