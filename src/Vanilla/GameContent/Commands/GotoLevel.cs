using System.Collections;

namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Enters a stage.</summary>
[AutoCommandDefinition(VanillaCommandNames.gotolevel)]
public class GotoLevel(string nsp, string name) : SceneCommand(nsp, name)
{
    public override void Invoke(string[] parameters)
    {
        RefuseInLevel();
        Global.Game.StartCoroutine(Enter(NamespaceID.Parse(parameters[0], Global.BuiltinNamespace), NamespaceID.Parse(parameters[1], Global.BuiltinNamespace)));
    }

    private static IEnumerator Enter(NamespaceID stage, NamespaceID area)
    {
        yield return Global.Scene.GotoLevelRoutine();
        Global.Level.InitLevel(area, stage);
    }
}
