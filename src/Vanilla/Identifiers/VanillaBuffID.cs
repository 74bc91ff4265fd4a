/*
 * Gives ready-made ids for buffs, sorted into nested classes. Each field takes the constant with
 * the same group and field name from VanillaBuffNames and passes it to the outer class's Get,
 * which joins it to Global.BuiltinNamespace. The group only helps to find a field in code and
 * leaves no trace in the id, so two groups must not share a path. The static fields sit in the
 * nested classes, so each group is initialised on its own, no later than the first read of one of
 * its fields, and the namespace value must be usable by then.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The buffs of the base content, by what carries them.</summary>
public static class VanillaBuffID
{
    /// <summary>
    /// Inside VanillaBuffID the simple name Level means this class and hides any type called Level
    /// outside it; the same goes for Entity, Armor and the other groups. Code added here that needs
    /// such an outside type must qualify its name.
    /// </summary>
    public static class Level
    {
        /// <summary>
        /// Get receives "level_easy" and returns an id with the built-in namespace and that path.
        /// The word "level" comes from the constant itself and not from the enclosing class.
        /// </summary>
        public static readonly NamespaceID levelEasy = Get(VanillaBuffNames.Level.levelEasy);
        public static readonly NamespaceID levelHard = Get(VanillaBuffNames.Level.levelHard);
        /// <summary>
        /// The iZombie pair has the paths "i_zombie_easy" and "i_zombie_hard", which are
        /// independent of levelEasy and levelHard. Nothing here links the two pairs, so code that
        /// looks for one does not find the other.
        /// </summary>
        public static readonly NamespaceID iZombieEasy = Get(VanillaBuffNames.Level.iZombieEasy);
        public static readonly NamespaceID iZombieHard = Get(VanillaBuffNames.Level.iZombieHard);
        public static readonly NamespaceID debugGodmode = Get(VanillaBuffNames.Level.debugGodmode);
        public static readonly NamespaceID debugNoRecharge = Get(VanillaBuffNames.Level.debugNoRecharge);
        public static readonly NamespaceID debugStarshard = Get(VanillaBuffNames.Level.debugStarshard);
        public static readonly NamespaceID debugEnergy = Get(VanillaBuffNames.Level.debugEnergy);
        public static readonly NamespaceID tutorialPickaxeDisable = Get(VanillaBuffNames.Level.tutorialPickaxeDisable);
        public static readonly NamespaceID tutorialTriggerDisable = Get(VanillaBuffNames.Level.tutorialTriggerDisable);
        public static readonly NamespaceID swordParalyzed = Get(VanillaBuffNames.Level.swordParalyzed);
        /// <summary>
        /// The path is the bare word "thunder", with nothing to show that it belongs to Level. A
        /// buff in another group therefore needs a longer name, or both would have the same id.
        /// </summary>
        public static readonly NamespaceID thunder = Get(VanillaBuffNames.Level.thunder);
        public static readonly NamespaceID frankensteinStage = Get(VanillaBuffNames.Level.frankensteinStage);
        /// <summary>
        /// The path ends in "_level", which sets it apart from the artifact path "pagoda_branch".
        /// </summary>
        public static readonly NamespaceID pagodaBranchLevel = Get(VanillaBuffNames.Level.pagodaBranchLevel);
        public static readonly NamespaceID taintedSun = Get(VanillaBuffNames.Level.taintedSun);
        public static readonly NamespaceID nightmareLevel = Get(VanillaBuffNames.Level.nightmareLevel);
        public static readonly NamespaceID nightmareDecrepify = Get(VanillaBuffNames.Level.nightmareDecrepify);
        public static readonly NamespaceID nightmareaperDarkness = Get(VanillaBuffNames.Level.nightmareaperDarkness);
        public static readonly NamespaceID slendermanTransition = Get(VanillaBuffNames.Level.slendermanTransition);
        public static readonly NamespaceID nightmareaperTransition = Get(VanillaBuffNames.Level.nightmareaperTransition);
        public static readonly NamespaceID nightmareCleared = Get(VanillaBuffNames.Level.nightmareCleared);
        public static readonly NamespaceID reverseSatellite = Get(VanillaBuffNames.Level.reverseSatellite);
        /// <summary>
        /// One of three ids built on "little_zombie": this one adds "_level",
        /// Armor.littleZombieArmor adds "_armor", and Enemy.littleZombie is the bare stem. They are
        /// separate buffs, so adding or removing one does nothing to the others by itself.
        /// </summary>
        public static readonly NamespaceID littleZombieLevel = Get(VanillaBuffNames.Level.littleZombieLevel);
        public static readonly NamespaceID battleRespite = Get(VanillaBuffNames.Level.battleRespite);
        public static readonly NamespaceID witherTransition = Get(VanillaBuffNames.Level.witherTransition);
        public static readonly NamespaceID witherCleared = Get(VanillaBuffNames.Level.witherCleared);
        public static readonly NamespaceID delayedSpawnerTrigger = Get(VanillaBuffNames.Level.delayedSpawnerTrigger);
        public static readonly NamespaceID spiritUniverseNight = Get(VanillaBuffNames.Level.spiritUniverseNight);
        public static readonly NamespaceID theGiantTransition = Get(VanillaBuffNames.Level.theGiantTransition);
        public static readonly NamespaceID theGiantCleared = Get(VanillaBuffNames.Level.theGiantCleared);
        /// <summary>
        /// Namespace and path equal those of VanillaArtifactID.greedyVacuum. A mix-up of the two
        /// fields would compile and give the same text, so keep to the buff field where a buff is
        /// meant.
        /// </summary>
        public static readonly NamespaceID greedyVacuum = Get(VanillaBuffNames.Level.greedyVacuum);
        public static readonly NamespaceID ufoSpawn = Get(VanillaBuffNames.Level.ufoSpawn);
        public static readonly NamespaceID beaconMeteor = Get(VanillaBuffNames.Level.beaconMeteor);
        /// <summary>
        /// Extends the artifact path "sorcerers_scroll" with "_starshard", so here, unlike
        /// greedyVacuum, the buff and the artifact have different paths.
        /// </summary>
        public static readonly NamespaceID sorcerersScrollStarshard = Get(VanillaBuffNames.Level.sorcerersScrollStarshard);
        public static readonly NamespaceID skywardNight = Get(VanillaBuffNames.Level.skywardNight);
        public static readonly NamespaceID superRecharge = Get(VanillaBuffNames.Level.superRecharge);
        public static readonly NamespaceID ancientEgypt = Get(VanillaBuffNames.Level.ancientEgypt);
    }

    /// <summary>
    /// The short names of this group, like those of the rest, need the outer class in front when
    /// used from elsewhere: VanillaBuffID.Grid.goldenGrid.
    /// </summary>
    public static class Grid
    {
        /// <summary>
        /// The "water_stain" stem is spread over three groups: "water_stain_wet" here,
        /// "water_stain_slide" in Enemy and "water_stain_frozen" in Effect. A change to that stem
        /// has to visit them all.
        /// </summary>
        public static readonly NamespaceID waterStainWet = Get(VanillaBuffNames.Grid.waterStainWet);
        public static readonly NamespaceID goldenGrid = Get(VanillaBuffNames.Grid.goldenGrid);
        public static readonly NamespaceID shipBrokenGrid = Get(VanillaBuffNames.Grid.shipBrokenGrid);
    }

    /// <summary>
    /// Static classes cannot inherit, so the ids here do not show up under Enemy, Contraption or
    /// Boss. Someone looking for charm or petrified must look in this group, even when the entity
    /// at hand is an enemy.
    /// </summary>
    public static class Entity
    {
        public static readonly NamespaceID changeLane = Get(VanillaBuffNames.Entity.changeLane);
        public static readonly NamespaceID temporaryUpdateBeforeGame = Get(VanillaBuffNames.Entity.temporaryUpdateBeforeGame);
        public static readonly NamespaceID destroyConflictGridEntitiesOnLand = Get(VanillaBuffNames.Entity.destroyConflictGridEntitiesOnLand);
        public static readonly NamespaceID inWater = Get(VanillaBuffNames.Entity.inWater);
        public static readonly NamespaceID whiteFlash = Get(VanillaBuffNames.Entity.whiteFlash);
        public static readonly NamespaceID parabot = Get(VanillaBuffNames.Entity.parabot);
        public static readonly NamespaceID charm = Get(VanillaBuffNames.Entity.charm);
        /// <summary>
        /// The path "withered" begins with the boss path "wither", and so do "wither_transition"
        /// and "wither_cleared" in Level. A test on the beginning of the text would mix them up.
        /// </summary>
        public static readonly NamespaceID withered = Get(VanillaBuffNames.Entity.withered);
        public static readonly NamespaceID divineShield = Get(VanillaBuffNames.Entity.divineShield);
        /// <summary>
        /// The cooldown has an id of its own beside divineShield, so code can ask for either
        /// without finding the other, and clearing one by its id leaves the other to be dealt with
        /// separately.
        /// </summary>
        public static readonly NamespaceID divineShieldCooldown = Get(VanillaBuffNames.Entity.divineShieldCooldown);
        public static readonly NamespaceID aboveCloud = Get(VanillaBuffNames.Entity.aboveCloud);
        /// <summary>
        /// Shares its path "dragon_tooth" with the artifact of that name, so a log or data entry
        /// that shows only the id needs its context to be understood.
        /// </summary>
        public static readonly NamespaceID dragonTooth = Get(VanillaBuffNames.Entity.dragonTooth);
        public static readonly NamespaceID transfenserGlowing = Get(VanillaBuffNames.Entity.transfenserGlowing);
        public static readonly NamespaceID stoneEyeSlowing = Get(VanillaBuffNames.Entity.stoneEyeSlowing);
        public static readonly NamespaceID petrified = Get(VanillaBuffNames.Entity.petrified);
        public static readonly NamespaceID draggedByBalloon = Get(VanillaBuffNames.Entity.draggedByBalloon);
        public static readonly NamespaceID burning = Get(VanillaBuffNames.Entity.burning);
        public static readonly NamespaceID worldwideCelebration = Get(VanillaBuffNames.Entity.worldwideCelebration);
    }

    /// <summary>
    /// The fields name buffs, not pieces of armor; the ids of the armor itself are in
    /// VanillaArmorID. Both are plain NamespaceID values, so the compiler does not catch one passed
    /// in place of the other.
    /// </summary>
    public static class Armor
    {
        public static readonly NamespaceID easyArmor = Get(VanillaBuffNames.Armor.easyArmor);
        public static readonly NamespaceID armorDamageColor = Get(VanillaBuffNames.Armor.armorDamageColor);
        /// <summary>
        /// Pairs by name with Enemy.darkMatterInvisible, whose path lacks the word "armor". The two
        /// ids are not linked, so code that wants both has to name both.
        /// </summary>
        public static readonly NamespaceID darkMatterArmorInvisible = Get(VanillaBuffNames.Armor.darkMatterArmorInvisible);
        public static readonly NamespaceID littleZombieArmor = Get(VanillaBuffNames.Armor.littleZombieArmor);
        public static readonly NamespaceID bigTroubleArmor = Get(VanillaBuffNames.Armor.bigTroubleArmor);
        /// <summary>
        /// Only the ending "_armor" separates this path from that of Enemy.iZombieSkeletonWarrior,
        /// so the ending must stay for the two ids to differ.
        /// </summary>
        public static readonly NamespaceID iZombieSkeletonWarriorArmor = Get(VanillaBuffNames.Armor.iZombieSkeletonWarriorArmor);
    }

    /// <summary>
    /// The largest share of a maintainer's searches by text will meet varied endings here, such as
    /// "evoke", "evoked" and "evocation", so take the field as it stands instead of composing a
    /// name by pattern.
    /// </summary>
    public static class Contraption
    {
        public static readonly NamespaceID easyContraption = Get(VanillaBuffNames.Contraption.easyContraption);
        public static readonly NamespaceID obsidianArmor = Get(VanillaBuffNames.Contraption.obsidianArmor);
        /// <summary>
        /// There is no common id for the buffs whose names end in Invincible: this one,
        /// magichestInvincible and devourerInvincible are three distinct paths, and a check by id
        /// has to list each one it cares about.
        /// </summary>
        public static readonly NamespaceID mineTNTInvincible = Get(VanillaBuffNames.Contraption.mineTNTInvincible);
        public static readonly NamespaceID moonlightSensorLaunching = Get(VanillaBuffNames.Contraption.moonlightSensorLaunching);
        public static readonly NamespaceID moonlightSensorEvoked = Get(VanillaBuffNames.Contraption.moonlightSensorEvoked);
        public static readonly NamespaceID glowstoneEvoke = Get(VanillaBuffNames.Contraption.glowstoneEvoke);
        public static readonly NamespaceID tntIgnited = Get(VanillaBuffNames.Contraption.tntIgnited);
        public static readonly NamespaceID tntCharged = Get(VanillaBuffNames.Contraption.tntCharged);
        public static readonly NamespaceID sacrificed = Get(VanillaBuffNames.Contraption.sacrificed);
        public static readonly NamespaceID magichestInvincible = Get(VanillaBuffNames.Contraption.magichestInvincible);
        /// <summary>
        /// The "frankenstein" stem appears in four groups: "frankenstein_stage" in Level, this one,
        /// "frankenstein_transformer" in Enemy, and two more in Boss. Look through all four before
        /// changing how that boss's ids are spelled.
        /// </summary>
        public static readonly NamespaceID frankensteinShocked = Get(VanillaBuffNames.Contraption.frankensteinShocked);
        public static readonly NamespaceID dreamKeyShield = Get(VanillaBuffNames.Contraption.dreamKeyShield);
        public static readonly NamespaceID nocturnal = Get(VanillaBuffNames.Contraption.nocturnal);
        public static readonly NamespaceID carriedByLilyPad = Get(VanillaBuffNames.Contraption.carriedByLilyPad);
        public static readonly NamespaceID carryingOther = Get(VanillaBuffNames.Contraption.carryingOther);
        public static readonly NamespaceID lilyPadEvocation = Get(VanillaBuffNames.Contraption.lilyPadEvocation);
        public static readonly NamespaceID dreamButterflyShield = Get(VanillaBuffNames.Contraption.dreamButterflyShield);
        public static readonly NamespaceID darkMatterProduction = Get(VanillaBuffNames.Contraption.darkMatterProduction);
        public static readonly NamespaceID vortexHopperSpin = Get(VanillaBuffNames.Contraption.vortexHopperSpin);
        public static readonly NamespaceID vortexHopperEvoked = Get(VanillaBuffNames.Contraption.vortexHopperEvoked);
        public static readonly NamespaceID dreamCrystalEvocation = Get(VanillaBuffNames.Contraption.dreamCrystalEvocation);
        public static readonly NamespaceID dreamSilk = Get(VanillaBuffNames.Contraption.dreamSilk);
        /// <summary>
        /// Adds "_damage" to the artifact path "bottled_blackhole", as miracleMalletReplicaDamage
        /// does for its artifact, so these buffs can be told from the artifacts by path alone.
        /// </summary>
        public static readonly NamespaceID bottledBlackholeDamage = Get(VanillaBuffNames.Contraption.bottledBlackholeDamage);
        public static readonly NamespaceID stoneShieldProtected = Get(VanillaBuffNames.Contraption.stoneShieldProtected);
        public static readonly NamespaceID glowstoneProtected = Get(VanillaBuffNames.Contraption.glowstoneProtected);
        public static readonly NamespaceID ironCurtain = Get(VanillaBuffNames.Contraption.ironCurtain);
        public static readonly NamespaceID miracleMalletReplicaDamage = Get(VanillaBuffNames.Contraption.miracleMalletReplicaDamage);
        /// <summary>
        /// Equals the artifact path "broken_lantern" exactly, and eyeOfTheGiant on the next line
        /// likewise equals "eye_of_the_giant". Neither has an ending that marks it as a buff.
        /// </summary>
        public static readonly NamespaceID brokenLantern = Get(VanillaBuffNames.Contraption.brokenLantern);
        public static readonly NamespaceID eyeOfTheGiant = Get(VanillaBuffNames.Contraption.eyeOfTheGiant);
        public static readonly NamespaceID noteBlockLoud = Get(VanillaBuffNames.Contraption.noteBlockLoud);
        public static readonly NamespaceID lightningOrbEvoked = Get(VanillaBuffNames.Contraption.lightningOrbEvoked);
        public static readonly NamespaceID devourerInvincible = Get(VanillaBuffNames.Contraption.devourerInvincible);
        public static readonly NamespaceID hellfireCursed = Get(VanillaBuffNames.Contraption.hellfireCursed);
        public static readonly NamespaceID imitated = Get(VanillaBuffNames.Contraption.imitated);
        public static readonly NamespaceID noteBlockCharged = Get(VanillaBuffNames.Contraption.noteBlockCharged);
        public static readonly NamespaceID fireworkDispenserEvoked = Get(VanillaBuffNames.Contraption.fireworkDispenserEvoked);
        public static readonly NamespaceID hfpdUpgraded = Get(VanillaBuffNames.Contraption.hfpdUpgraded);
        public static readonly NamespaceID stolenByUFO = Get(VanillaBuffNames.Contraption.stolenByUFO);
        public static readonly NamespaceID woodenFanBlow = Get(VanillaBuffNames.Contraption.woodenFanBlow);
        public static readonly NamespaceID elasticCloudBounceCooldown = Get(VanillaBuffNames.Contraption.elasticCloudBounceCooldown);
        public static readonly NamespaceID elasticCloudEvocation = Get(VanillaBuffNames.Contraption.elasticCloudEvocation);
        /// <summary>
        /// A different id from Level.skywardNight: the path here is "skyward_beacon_night", there
        /// "skyward_night".
        /// </summary>
        public static readonly NamespaceID skywardBeaconNight = Get(VanillaBuffNames.Contraption.skywardBeaconNight);
        public static readonly NamespaceID psychicShackled = Get(VanillaBuffNames.Contraption.psychicShackled);
    }

    /// <summary>
    /// Reading any field here initialises the whole group, so all its ids are built together, while
    /// the ids under Boss or Contraption may still be unbuilt.
    /// </summary>
    public static class Enemy
    {
        public static readonly NamespaceID hardEnemy = Get(VanillaBuffNames.Enemy.hardEnemy);
        public static readonly NamespaceID randomEnemySpeed = Get(VanillaBuffNames.Enemy.randomEnemySpeed);
        public static readonly NamespaceID gemCarrier = Get(VanillaBuffNames.Enemy.gemCarrier);
        public static readonly NamespaceID punchtonAchievement = Get(VanillaBuffNames.Enemy.punchtonAchievement);
        public static readonly NamespaceID starshardCarrier = Get(VanillaBuffNames.Enemy.starshardCarrier);
        public static readonly NamespaceID redstoneCarrier = Get(VanillaBuffNames.Enemy.redstoneCarrier);
        public static readonly NamespaceID ghost = Get(VanillaBuffNames.Enemy.ghost);
        public static readonly NamespaceID stun = Get(VanillaBuffNames.Enemy.stun);
        public static readonly NamespaceID minigameEnemySpeed = Get(VanillaBuffNames.Enemy.minigameEnemySpeed);
        public static readonly NamespaceID zudavezedovAngry = Get(VanillaBuffNames.Enemy.zudavezedovAngry);
        /// <summary>
        /// Easily confused with Boss.frankensteinTransforming: the path here ends in "transformer",
        /// there in "transforming".
        /// </summary>
        public static readonly NamespaceID frankensteinTransformer = Get(VanillaBuffNames.Enemy.frankensteinTransformer);
        public static readonly NamespaceID boat = Get(VanillaBuffNames.Enemy.boat);
        public static readonly NamespaceID spiderClimb = Get(VanillaBuffNames.Enemy.spiderClimb);
        public static readonly NamespaceID motherTerrorLaid = Get(VanillaBuffNames.Enemy.motherTerrorLaid);
        public static readonly NamespaceID terrorParasitized = Get(VanillaBuffNames.Enemy.terrorParasitized);
        public static readonly NamespaceID gravityPadGravity = Get(VanillaBuffNames.Enemy.gravityPadGravity);
        /// <summary>
        /// Related by stem to vortexHopperSpin and vortexHopperEvoked, which are in Contraption.
        /// The enemy and contraption ids stay separate, so a lookup with this id does not match
        /// either of those.
        /// </summary>
        public static readonly NamespaceID vortexHopperDrag = Get(VanillaBuffNames.Enemy.vortexHopperDrag);
        public static readonly NamespaceID fly = Get(VanillaBuffNames.Enemy.fly);
        public static readonly NamespaceID enemyWeakness = Get(VanillaBuffNames.Enemy.enemyWeakness);
        public static readonly NamespaceID forcePadDrag = Get(VanillaBuffNames.Enemy.forcePadDrag);
        public static readonly NamespaceID nightmareComeTrue = Get(VanillaBuffNames.Enemy.nightmareComeTrue);
        public static readonly NamespaceID darkMatterInvisible = Get(VanillaBuffNames.Enemy.darkMatterInvisible);
        /// <summary>
        /// The bare stem "little_zombie", which is also how the level and armor variants begin;
        /// match the complete path.
        /// </summary>
        public static readonly NamespaceID littleZombie = Get(VanillaBuffNames.Enemy.littleZombie);
        public static readonly NamespaceID bigTrouble = Get(VanillaBuffNames.Enemy.bigTrouble);
        public static readonly NamespaceID soulsandSummoned = Get(VanillaBuffNames.Enemy.soulsandSummoned);
        public static readonly NamespaceID dazizMesmerizer = Get(VanillaBuffNames.Enemy.dazizMesmerizer);
        public static readonly NamespaceID wickedHermitWarp = Get(VanillaBuffNames.Enemy.wickedHermitWarp);
        /// <summary>
        /// Spelled with two p's in the field and in the path. It differs from wickedHermitWarp only
        /// by its ending, so check which of the two a call names.
        /// </summary>
        public static readonly NamespaceID wickedHermitWarpped = Get(VanillaBuffNames.Enemy.wickedHermitWarpped);
        public static readonly NamespaceID necrotombstoneRising = Get(VanillaBuffNames.Enemy.necrotombstoneRising);
        public static readonly NamespaceID slow = Get(VanillaBuffNames.Enemy.slow);
        public static readonly NamespaceID iZombieAttackBooster = Get(VanillaBuffNames.Enemy.iZombieAttackBooster);
        public static readonly NamespaceID iZombieImp = Get(VanillaBuffNames.Enemy.iZombieImp);
        public static readonly NamespaceID iZombieSkeletonWarrior = Get(VanillaBuffNames.Enemy.iZombieSkeletonWarrior);
        public static readonly NamespaceID shikaisenRevive = Get(VanillaBuffNames.Enemy.shikaisenRevive);
        public static readonly NamespaceID paratroop = Get(VanillaBuffNames.Enemy.paratroop);
        public static readonly NamespaceID summonedByUFO = Get(VanillaBuffNames.Enemy.summonedByUFO);
        /// <summary>
        /// Here "ufo" leads the path, as "ufo_blue_absorb", whereas Pickup.absorbedByUFO ends with
        /// it, as "absorbed_by_ufo". They are two buffs for two kinds of carrier.
        /// </summary>
        public static readonly NamespaceID ufoBlueAbsorb = Get(VanillaBuffNames.Enemy.ufoBlueAbsorb);
        public static readonly NamespaceID heavyCannon = Get(VanillaBuffNames.Enemy.heavyCannon);
        public static readonly NamespaceID waterStainSlide = Get(VanillaBuffNames.Enemy.waterStainSlide);
        public static readonly NamespaceID blownByWoodenFan = Get(VanillaBuffNames.Enemy.blownByWoodenFan);
        public static readonly NamespaceID gravelOnFace = Get(VanillaBuffNames.Enemy.gravelOnFace);
        public static readonly NamespaceID controlRodUnstable = Get(VanillaBuffNames.Enemy.controlRodUnstable);
    }

    /// <summary>
    /// Ids of buffs, not of bosses; those are in VanillaBossID. An enemy buff such as Enemy.stun is
    /// not repeated here.
    /// </summary>
    public static class Boss
    {
        public static readonly NamespaceID bossRevenge = Get(VanillaBuffNames.Boss.bossRevenge);
        public static readonly NamespaceID frankensteinSteel = Get(VanillaBuffNames.Boss.frankensteinSteel);
        public static readonly NamespaceID frankensteinTransforming = Get(VanillaBuffNames.Boss.frankensteinTransforming);
        public static readonly NamespaceID nightmareaperFall = Get(VanillaBuffNames.Boss.nightmareaperFall);
        public static readonly NamespaceID nightmareaperEnraged = Get(VanillaBuffNames.Boss.nightmareaperEnraged);
        public static readonly NamespaceID dazizFabric = Get(VanillaBuffNames.Boss.dazizFabric);
        public static readonly NamespaceID dazizGap = Get(VanillaBuffNames.Boss.dazizGap);
        public static readonly NamespaceID theGiantInactive = Get(VanillaBuffNames.Boss.theGiantInactive);
        /// <summary>
        /// The state after this one in name, theGiantBlipperKilled, is a second id and not a value
        /// stored on this buff, so the two can be looked up independently.
        /// </summary>
        public static readonly NamespaceID theGiantBlipper = Get(VanillaBuffNames.Boss.theGiantBlipper);
        public static readonly NamespaceID theGiantBlipperKilled = Get(VanillaBuffNames.Boss.theGiantBlipperKilled);
        public static readonly NamespaceID theGiantSnake = Get(VanillaBuffNames.Boss.theGiantSnake);
        public static readonly NamespaceID theGiantPhase3 = Get(VanillaBuffNames.Boss.theGiantPhase3);
    }

    /// <summary>
    /// A group with a single id still keeps the two-level form, so the field is reached in the same
    /// way as in the larger groups.
    /// </summary>
    public static class Cart
    {
        public static readonly NamespaceID cartFadeIn = Get(VanillaBuffNames.Cart.cartFadeIn);
    }

    public static class Pickup
    {
        /// <summary>
        /// "Pickup" is nowhere in the path, which is only "absorbed_by_ufo", so the id does not
        /// tell what carries the buff.
        /// </summary>
        public static readonly NamespaceID absorbedByUFO = Get(VanillaBuffNames.Pickup.absorbedByUFO);
    }

    public static class Projectile
    {
        public static readonly NamespaceID projectileWait = Get(VanillaBuffNames.Projectile.projectileWait);
        public static readonly NamespaceID projectileKnockback = Get(VanillaBuffNames.Projectile.projectileKnockback);
        public static readonly NamespaceID ghastFireCharge = Get(VanillaBuffNames.Projectile.ghastFireCharge);
        /// <summary>
        /// The same path as the artifact "inverted_mirror", with no ending such as "_projectile" to
        /// part them.
        /// </summary>
        public static readonly NamespaceID invertedMirror = Get(VanillaBuffNames.Projectile.invertedMirror);
        /// <summary>
        /// Not the same as Contraption.hellfireCursed: the stem "hellfire" is shared, but the paths
        /// end in "ignited" and "cursed".
        /// </summary>
        public static readonly NamespaceID hellfireIgnited = Get(VanillaBuffNames.Projectile.hellfireIgnited);
        public static readonly NamespaceID beaconMeteorNoDestroy = Get(VanillaBuffNames.Projectile.beaconMeteorNoDestroy);
    }

    public static class Effect
    {
        public static readonly NamespaceID breakoutBoardUpgrade = Get(VanillaBuffNames.Effect.breakoutBoardUpgrade);
        public static readonly NamespaceID waterStainFrozen = Get(VanillaBuffNames.Effect.waterStainFrozen);
    }

    /// <summary>
    /// The group is named SeedPack while its first path says "blueprint", so a text search for
    /// "seed_pack" finds none of these ids.
    /// </summary>
    public static class SeedPack
    {
        public static readonly NamespaceID easyBlueprint = Get(VanillaBuffNames.SeedPack.easyBlueprint);
        /// <summary>
        /// The path is "tutorial_blueprint_disable", with a word that the field name leaves out.
        /// Anyone tracing this id from text back to code must search for the constant's value.
        /// </summary>
        public static readonly NamespaceID tutorialDisable = Get(VanillaBuffNames.SeedPack.tutorialDisable);
        public static readonly NamespaceID upgradeEndlessCost = Get(VanillaBuffNames.SeedPack.upgradeEndlessCost);
        public static readonly NamespaceID theCreaturesHeartReduceCost = Get(VanillaBuffNames.SeedPack.theCreaturesHeartReduceCost);
        public static readonly NamespaceID slendermanMindSwap = Get(VanillaBuffNames.SeedPack.slendermanMindSwap);
        public static readonly NamespaceID controlRodRecharge = Get(VanillaBuffNames.SeedPack.controlRodRecharge);
    }

    public static class Obstacle
    {
    }

    /// <summary>
    /// Called by the nested classes without a qualifier, since they can use the outer class's
    /// static members. It accepts a name that is not in VanillaBuffNames, and it takes no group, so
    /// Get("stun") has the same namespace and path as Enemy.stun.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
