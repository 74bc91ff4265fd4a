namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Changes a puzzle.</summary>
[AutoCommandDefinition(VanillaCommandNames.izombie)]
public class IZombie(string nsp, string name) : LevelCommand(nsp, name)
{
    private const string NO_PUZZLE = "当前关卡不是解谜模式";

    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        if (parameters[0] == "layout")
        {
            var puzzle = level.GetStageBehaviour<IZombieBehaviour>() ?? throw Refuse(NO_PUZZLE);
            if (parameters.Length > 1 && CommandUtility.ParseOptionalNamespaceID(parameters[1], Global.BuiltinNamespace, null) is { } layout)
                puzzle.NextRound(level, layout);
            else
                puzzle.NextRound(level);
            level.UpdateLevelName();
        }
        else if (parameters[0] == "pickaxe")
            level.SetPickaxeRemainCount(ParseHelper.ParseInt(parameters[1]));
    }
}
