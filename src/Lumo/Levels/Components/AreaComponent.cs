/*
 * Passes the request for the area's model interface on to the controller's scenery and keeps no
 * state of its own.
 */
namespace Lumo.Levels.Components;

/// <summary>Leads the rules to the scenery.</summary>
public sealed class AreaComponent(LevelEngine level, LevelController controller) : LumoComponent(level, componentID, controller), IAreaComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "area");

    public IModelInterface GetAreaModelInterface() => Controller.Scenery.GetAreaModelInterface();
}
