namespace Lumo.Vanilla.Identifiers;

public static class VanillaVelmoraEventNames
{
    public const string ancientEgypt = "ancient_egypt";
    public const string anvilShower = "anvil_shower";
    public const string bindingChains = "binding_chains";
    public const string chinaTown = "china_town";
    public const string heavyContraption = "heavy_contraption";
    public const string hellMetal = "hell_metal";
    public const string independenceDay = "independence_day";
    public const string obsidianPrison = "obsidian_prison";
    public const string aceOfClubs = "ace_of_clubs";
    public const string aceOfDiamonds = "ace_of_diamonds";
    public const string aceOfHearts = "ace_of_hearts";
    public const string aceOfSpades = "ace_of_spades";
    public const string raceCars = "race_cars";
    public const string redstoneReady = "redstone_ready";
    public const string superRecharge = "super_recharge";
    public const string strength = "strength";
    public const string theChariot = "the_chariot";
    public const string theEmperor = "the_emperor";
    public const string theEmpress = "the_empress";
    public const string theFool = "the_fool";
    public const string theHangedMan = "the_hanged_man";
    public const string theHermit = "the_hermit";
    public const string theHierophant = "the_hierophant";
    public const string theLovers = "the_lovers";
    public const string theStar = "the_star";
    public const string theTower = "the_tower";
    public const string wheelOfFortune = "wheel_of_fortune";
    public const string worldwideCelebration = "worldwide_celebration";
    public const string wrathOfTheSmall = "wrath_of_the_small";
}
