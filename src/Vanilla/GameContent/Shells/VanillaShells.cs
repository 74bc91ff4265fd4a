/*
 * Declares the plain shells, which differ only in the arguments they hand to VanillaShell. Flags
 * and factors are separate: a flag is merely stored as a property, while only a factor changes the
 * amount in EvaluateDamage.
 */
using static Lumo.Vanilla.Identifiers.VanillaDamageEffects;

namespace Lumo.Vanilla.GameContent.Shells;

[AutoShellDefinition(VanillaShellNames.normal)]
public class NormalShell(string nsp, string name) : VanillaShell(nsp, name, VanillaSoundID.splat);

[AutoShellDefinition(VanillaShellNames.leather)]
public class LeatherShell(string nsp, string name) : VanillaShell(nsp, name, VanillaSoundID.leatherHit);

/// <summary>
/// The factor does the doubling; the critical flag alone would leave the amount as it is.
/// </summary>
[AutoShellDefinition(VanillaShellNames.flesh)]
public class FleshShell(string nsp, string name) : VanillaShell(nsp, name, VanillaSoundID.splat, sliceCritical: true, damageFactors: (SLICE, 2));

[AutoShellDefinition(VanillaShellNames.bone)]
public class BoneShell(string nsp, string name) : VanillaShell(nsp, name, VanillaSoundID.boneHit);

/// <summary>
/// Blocks fire by flag only. With no fire factor listed, the evaluation here does not reduce fire
/// damage.
/// </summary>
[AutoShellDefinition(VanillaShellNames.stone)]
public class StoneShell(string nsp, string name)
    : VanillaShell(nsp, name, VanillaSoundID.stone, blocksSlice: true, blocksFire: true, damageFactors: (IMPACT, 20));

/// <summary>
/// A hit with both fire and slice is doubled twice, so 10 becomes 40.
/// </summary>
[AutoShellDefinition(VanillaShellNames.grass)]
public class GrassShell(string nsp, string name)
    : VanillaShell(nsp, name, VanillaSoundID.grass, sliceCritical: true, damageFactors: [(FIRE, 2), (SLICE, 2)]);

[AutoShellDefinition(VanillaShellNames.metal)]
public class MetalShell(string nsp, string name) : VanillaShell(nsp, name, VanillaSoundID.shieldHit, blocksSlice: true);

[AutoShellDefinition(VanillaShellNames.wood)]
public class WoodShell(string nsp, string name) : VanillaShell(nsp, name, VanillaSoundID.wood, damageFactors: (FIRE, 2));

/// <summary>
/// A factor of 0 brings the amount of any fire hit down to 0, whatever other effects it has.
/// </summary>
[AutoShellDefinition(VanillaShellNames.nether)]
public class NetherShell(string nsp, string name) : VanillaShell(nsp, name, VanillaSoundID.splat, damageFactors: (FIRE, 0));

[AutoShellDefinition(VanillaShellNames.diamond)]
public class DiamondShell(string nsp, string name) : VanillaShell(nsp, name, VanillaSoundID.crystal, blocksSlice: true);

[AutoShellDefinition(VanillaShellNames.sand)]
public class SandShell(string nsp, string name) : VanillaShell(nsp, name, VanillaSoundID.sand);

/// <summary>
/// Fire wins over impact: a hit with both is multiplied by 0 and then by 20, and stays 0.
/// </summary>
[AutoShellDefinition(VanillaShellNames.netherrack)]
public class NetherrackShell(string nsp, string name)
    : VanillaShell(nsp, name, VanillaSoundID.netherrackBreak, blocksSlice: true, blocksFire: true, damageFactors: [(FIRE, 0), (IMPACT, 20)]);

/// <summary>
/// A hit with both impact and fire is halved twice, to a quarter.
/// </summary>
[AutoShellDefinition(VanillaShellNames.cloud)]
public class CloudShell(string nsp, string name) : VanillaShell(nsp, name, VanillaSoundID.cloth, damageFactors: [(IMPACT, 0.5f), (FIRE, 0.5f)]);
