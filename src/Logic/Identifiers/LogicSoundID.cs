/*
 * Builds sound identifiers once, when the class is initialised, by passing a path to Get, which
 * puts it in the built-in namespace. The path decides which sound is meant: renaming a field
 * changes nothing at run time, while changing its string refers to another sound.
 */
namespace Lumo.Logic.Identifiers;

/// <summary>The sounds that the framework itself plays.</summary>
public static class LogicSoundID
{
    public static readonly NamespaceID achievement = Get("achievement");
    public static readonly NamespaceID buzzer = Get("buzzer");
    /// <summary>
    /// Fields are in camel case and paths in snake case, so a search for the field's name will not
    /// find the path.
    /// </summary>
    public static readonly NamespaceID cashRegister = Get("cash_register");
    public static readonly NamespaceID click = Get("click");
    public static readonly NamespaceID dialogItemShow = Get("dialog_item_show");
    public static readonly NamespaceID dialogItemHide = Get("dialog_item_hide");
    public static readonly NamespaceID fastForward = Get("fast_forward");
    public static readonly NamespaceID hit = Get("hit");
    public static readonly NamespaceID loseMusic = Get("lose_music");
    public static readonly NamespaceID paper = Get("paper");
    public static readonly NamespaceID pause = Get("pause");
    public static readonly NamespaceID pickaxe = Get("pickaxe");
    public static readonly NamespaceID readySetBuild = Get("ready_set_build");
    public static readonly NamespaceID scream = Get("scream");
    public static readonly NamespaceID slowDown = Get("slow_down");
    public static readonly NamespaceID spring = Get("spring");
    public static readonly NamespaceID tap = Get("tap");
    public static readonly NamespaceID travel = Get("travel");

    /// <summary>
    /// Only adds the namespace; whether a sound with this name exists is not checked here.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
