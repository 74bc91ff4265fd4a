namespace Lumo.Vanilla.Grids;

/// <summary>The places of a cell, and the orders in which content looks through them.</summary>
public static class VanillaGridLayers
{
    public static readonly NamespaceID main = Get("main");
    /// <summary>Carries the others, as a lily pad does.</summary>
    public static readonly NamespaceID carrier = Get("carrier");
    /// <summary>Shields the others.</summary>
    public static readonly NamespaceID protector = Get("protector");
    public static readonly NamespaceID tool = Get("tool");

    public static readonly NamespaceID[] normalLayerOrders = [tool, protector, main, carrier];
    public static readonly NamespaceID[] protectedLayers = [tool, main, carrier];
    public static readonly NamespaceID[] sacrificeLayers = [protector, tool, main, carrier];
    public static readonly NamespaceID[] dreamSilkLayers = [protector, tool, main, carrier];
    public static readonly NamespaceID[] coolingCellLayers = [main, protector, carrier];
    public static readonly NamespaceID[] devourerLayers = [main, protector, carrier];
    public static readonly NamespaceID[] ufoLayers = [main, protector, carrier];

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
