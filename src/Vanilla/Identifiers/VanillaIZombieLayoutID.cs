/*
 * Gives the boards of the puzzle mode fixed IDs, so that a level can refer to a board without
 * holding its contents. The text comes from VanillaIZombieLayoutNames and the namespace from Get,
 * both applied once when the class is initialised. The fields fall into groups by prefix, such as
 * puzzle, ize and ize2, but the grouping exists only in the names: nothing here lists the boards
 * of a group, so code that needs such a set has to name its members itself.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The boards of the puzzle mode.</summary>
public static class VanillaIZombieLayoutID
{
    public static readonly NamespaceID dispenserPunchton4 = Get(VanillaIZombieLayoutNames.dispenserPunchton4);
    public static readonly NamespaceID highAndLow4 = Get(VanillaIZombieLayoutNames.highAndLow4);
    public static readonly NamespaceID tolvane5 = Get(VanillaIZombieLayoutNames.tolvane5);
    public static readonly NamespaceID puzzleIZombie = Get(VanillaIZombieLayoutNames.puzzleIZombie);
    public static readonly NamespaceID puzzleISkeleton = Get(VanillaIZombieLayoutNames.puzzleISkeleton);
    public static readonly NamespaceID puzzleCanYouPassIt = Get(VanillaIZombieLayoutNames.puzzleCanYouPassIt);
    public static readonly NamespaceID puzzleAbsoluteDefense = Get(VanillaIZombieLayoutNames.puzzleAbsoluteDefense);
    public static readonly NamespaceID puzzleDeadBalloon = Get(VanillaIZombieLayoutNames.puzzleDeadBalloon);
    public static readonly NamespaceID puzzleUnbreakable = Get(VanillaIZombieLayoutNames.puzzleUnbreakable);
    public static readonly NamespaceID puzzleMineclear = Get(VanillaIZombieLayoutNames.puzzleMineclear);
    public static readonly NamespaceID puzzleFireInTheHole = Get(VanillaIZombieLayoutNames.puzzleFireInTheHole);
    public static readonly NamespaceID puzzleAllYourObservesAreBelongToUs = Get(VanillaIZombieLayoutNames.puzzleAllYourObservesAreBelongToUs);
    public static readonly NamespaceID puzzleQuillfen = Get(VanillaIZombieLayoutNames.puzzleQuillfen);
    public static readonly NamespaceID puzzleImInChargeNow = Get(VanillaIZombieLayoutNames.puzzleImInChargeNow);
    public static readonly NamespaceID puzzleBreakApart = Get(VanillaIZombieLayoutNames.puzzleBreakApart);
    public static readonly NamespaceID puzzleCatzomware = Get(VanillaIZombieLayoutNames.puzzleCatzomware);
    public static readonly NamespaceID izeComposite = Get(VanillaIZombieLayoutNames.izeComposite);
    public static readonly NamespaceID izeControl = Get(VanillaIZombieLayoutNames.izeControl);
    public static readonly NamespaceID izeInstakill = Get(VanillaIZombieLayoutNames.izeInstakill);
    public static readonly NamespaceID izeDispensers = Get(VanillaIZombieLayoutNames.izeDispensers);
    public static readonly NamespaceID izeExplosives = Get(VanillaIZombieLayoutNames.izeExplosives);
    public static readonly NamespaceID izeSpikes = Get(VanillaIZombieLayoutNames.izeSpikes);
    public static readonly NamespaceID izeFire = Get(VanillaIZombieLayoutNames.izeFire);
    public static readonly NamespaceID izeAwards = Get(VanillaIZombieLayoutNames.izeAwards);
    public static readonly NamespaceID izeError = Get(VanillaIZombieLayoutNames.izeError);
    /// <summary>
    /// The ize2 boards are separate IDs and not variants looked up through the ize ones. Composite,
    /// Control, Instakill, Dispensers, Spikes and Fire occur under both prefixes, while Explosives,
    /// Awards and Error exist only under ize, and Impale, Spectral and Gunpowder only under ize2.
    /// An ize2 field therefore cannot be reached by putting a 2 into just any ize name.
    /// </summary>
    public static readonly NamespaceID ize2Composite = Get(VanillaIZombieLayoutNames.ize2Composite);
    public static readonly NamespaceID ize2Control = Get(VanillaIZombieLayoutNames.ize2Control);
    public static readonly NamespaceID ize2Impale = Get(VanillaIZombieLayoutNames.ize2Impale);
    public static readonly NamespaceID ize2Instakill = Get(VanillaIZombieLayoutNames.ize2Instakill);
    public static readonly NamespaceID ize2Dispensers = Get(VanillaIZombieLayoutNames.ize2Dispensers);
    public static readonly NamespaceID ize2Spikes = Get(VanillaIZombieLayoutNames.ize2Spikes);
    public static readonly NamespaceID ize2Fire = Get(VanillaIZombieLayoutNames.ize2Fire);
    public static readonly NamespaceID ize2Spectral = Get(VanillaIZombieLayoutNames.ize2Spectral);
    public static readonly NamespaceID ize2Gunpowder = Get(VanillaIZombieLayoutNames.ize2Gunpowder);
    public static readonly NamespaceID iZombieDebug = Get(VanillaIZombieLayoutNames.iZombieDebug);

    /// <summary>
    /// Accepts any string and makes an ID of it in the built-in namespace; getting one back does
    /// not show that a board with that name exists.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
