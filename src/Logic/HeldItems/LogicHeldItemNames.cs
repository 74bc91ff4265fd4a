namespace Lumo.Logic.HeldItems;

public static class LogicHeldItemNames
{
    public const string pickaxe = "pickaxe";
    public const string starshard = "starshard";
    public const string trigger = "trigger";
    public const string sword = "sword";
    public const string none = "none";
    /// <summary>A blueprint from a slot.</summary>
    public const string blueprint = "blueprint";
    /// <summary>A blueprint from the conveyor.</summary>
    public const string conveyor = "conveyor";
}
