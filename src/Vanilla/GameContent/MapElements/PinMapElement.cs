/*
 * Acts on a click according to two properties of the map element. The store flag is tested first,
 * so it wins over a target map when both are set. A pin with neither the flag nor a valid target
 * does nothing beyond the base click.
 */
namespace Lumo.Vanilla.GameContent.MapElements;

/// <summary>Leads to another map or to the store.</summary>
[AutoMapElementBehaviourDefinition(VanillaMapElementBehaviourNames.pin)]
[PropertyRegistryRegion("map_element")]
public class PinMapElement(string nsp, string name) : MapElementBehaviourDefinition(nsp, name)
{
    public static readonly PropertyMeta<bool> PROP_TO_STORE = new("to_store");
    public static readonly PropertyMeta<NamespaceID> PROP_TARGET_MAP_ID = new("target_map_id");

    public override void OnClick(IMapElement element)
    {
        base.OnClick(element);
        if (IsToStore(element))
        {
            // Read before leaving, because the callback that returns from the store runs later and
            // needs the ID of the map the player came from.
            var mapID = element.Map.GetMapID();
            Global.Scene.GotoStore(() => Global.Scene.GotoMap(mapID), true);
        }
        else if (GetTargetMapID(element) is { } target && NamespaceID.IsValid(target))
        {
            element.Map.ChangeMap(target);
        }
    }

    public static bool IsToStore(IMapElement element) => element.GetProperty(PROP_TO_STORE);
    public static void SetToStore(IMapElement element, bool value) => element.SetProperty(PROP_TO_STORE, value);
    public static NamespaceID? GetTargetMapID(IMapElement element) => element.GetProperty(PROP_TARGET_MAP_ID);
    public static void SetTargetMapID(IMapElement element, NamespaceID? value) => element.SetProperty(PROP_TARGET_MAP_ID, value);
}
