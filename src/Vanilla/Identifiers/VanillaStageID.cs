/*
 * Turns constants of VanillaStageNames into identifiers in the built-in namespace, so that code
 * can single out certain stages. It is a selection and not a full run of each area: the numbers
 * have gaps, and a stage without a field can still be named through Get.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The stages that the rules name.</summary>
public static class VanillaStageID
{
    public static readonly NamespaceID debug = Get(VanillaStageNames.debug);
    public static readonly NamespaceID prologue = Get(VanillaStageNames.prologue);
    public static readonly NamespaceID tutorial = Get(VanillaStageNames.tutorial);
    public static readonly NamespaceID starshardTutorial = Get(VanillaStageNames.starshardTutorial);
    public static readonly NamespaceID triggerTutorial = Get(VanillaStageNames.triggerTutorial);
    public static readonly NamespaceID halloween1 = Get(VanillaStageNames.halloween1);
    public static readonly NamespaceID halloween2 = Get(VanillaStageNames.halloween2);
    /// <summary>
    /// The fields go from halloween2 straight to halloween7, so do not count through them to find
    /// the next stage.
    /// </summary>
    public static readonly NamespaceID halloween7 = Get(VanillaStageNames.halloween7);
    public static readonly NamespaceID halloween10 = Get(VanillaStageNames.halloween10);
    public static readonly NamespaceID halloween11 = Get(VanillaStageNames.halloween11);
    public static readonly NamespaceID dream1 = Get(VanillaStageNames.dream1);
    public static readonly NamespaceID dream10 = Get(VanillaStageNames.dream10);
    public static readonly NamespaceID dream11 = Get(VanillaStageNames.dream11);
    public static readonly NamespaceID castle1 = Get(VanillaStageNames.castle1);
    public static readonly NamespaceID castle10 = Get(VanillaStageNames.castle10);
    public static readonly NamespaceID mausoleum1 = Get(VanillaStageNames.mausoleum1);
    public static readonly NamespaceID ship1 = Get(VanillaStageNames.ship1);
    public static readonly NamespaceID ship11 = Get(VanillaStageNames.ship11);
    public static readonly NamespaceID palace1 = Get(VanillaStageNames.palace1);
    public static readonly NamespaceID palace11 = Get(VanillaStageNames.palace11);
    /// <summary>
    /// Takes its text from VanillaStageNames, not from the constant of the same name in
    /// VanillaIZombieLayoutNames; a change to one does not reach the other.
    /// </summary>
    public static readonly NamespaceID iZombieDebug = Get(VanillaStageNames.iZombieDebug);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
