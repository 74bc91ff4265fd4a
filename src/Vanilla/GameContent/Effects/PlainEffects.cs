/*
 * Registers effects that need no code of their own: each class derives from EffectBehaviour,
 * overrides nothing and gives its name in the attribute. An effect that needs logic in Init or
 * Update has to override them, as its siblings elsewhere in this namespace do.
 */
namespace Lumo.Vanilla.GameContent.Effects;

// These live in their models alone.

[AutoEntityBehaviourDefinition("bone_particles")]
public class BoneParticles(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("gore_particles")]
public class GoreParticles(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("pow")]
public class Pow(string nsp, string name) : EffectBehaviour(nsp, name);

/// <summary>
/// PetrifyLaser spawns this on its targets and tints it grey. Unlike Smoke it does not derive from
/// SizedEffect, so it sends no size to the model.
/// </summary>
[AutoEntityBehaviourDefinition("smoke_cluster")]
public class SmokeCluster(string nsp, string name) : EffectBehaviour(nsp, name);

/// <summary>
/// The soulfire effects are separate definitions, none derived from another, so logic added to one
/// does not reach the rest.
/// </summary>
[AutoEntityBehaviourDefinition("soulfire")]
public class Soulfire(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("soulfire_blast")]
public class SoulfireBlast(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("soulfire_burn")]
public class SoulfireBurn(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("gear_particles")]
public class GearParticles(string nsp, string name) : EffectBehaviour(nsp, name);

/// <summary>
/// Not to be confused with the sound of the same name, which PetrifyLaser plays without spawning
/// this effect.
/// </summary>
[AutoEntityBehaviourDefinition("giant_spike")]
public class GiantSpike(string nsp, string name) : EffectBehaviour(nsp, name);

/// <summary>
/// Takes no colour from the level by itself, whereas NightmareaperSplash tints itself in Init.
/// </summary>
[AutoEntityBehaviourDefinition("splash_particles")]
public class SplashParticles(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("vortex")]
public class Vortex(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("water_lightning_particles")]
public class WaterLightningParticles(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("diamond_spike_particles")]
public class DiamondSpikeParticles(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("magic_bomb_explosion")]
public class MagicBombExplosion(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("mind_control_lines")]
public class MindControlLines(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("daziz_faint_effect")]
public class DazizFaintEffect(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("spike_particles")]
public class SpikeParticles(string nsp, string name) : EffectBehaviour(nsp, name);

/// <summary>
/// The name is written as one word after the first underscore, unlike cursed_fire_particles below;
/// keep the spelling when referring to it by string.
/// </summary>
[AutoEntityBehaviourDefinition("cursed_fireburn")]
public class CursedFireburn(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("cursed_fire_particles")]
public class CursedFireParticles(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("ember_particles")]
public class EmberParticles(string nsp, string name) : EffectBehaviour(nsp, name);

/// <summary>
/// Independent of CursedFireburn, which does not inherit from it.
/// </summary>
[AutoEntityBehaviourDefinition("fireburn")]
public class Fireburn(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("mine_debris")]
public class MineDebris(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("star_particles")]
public class StarParticles(string nsp, string name) : EffectBehaviour(nsp, name);

[AutoEntityBehaviourDefinition("spawner_appear_embers")]
public class SpawnerAppearEmbers(string nsp, string name) : EffectBehaviour(nsp, name);
