/*
 * Fits armor colliders to the wearer: the base class gives the colliders, and the wearer's offset
 * and scale for this slot and armor change them.
 */
namespace Lumo.Logic.Armors;

/// <summary>An armor made from the content's data. Its colliders are fitted to the wearer's shape.</summary>
public class MetaArmorDefinition(string nsp, string name, ColliderConstructor[] colliderConstructors)
    : ArmorDefinition(nsp, name, colliderConstructors)
{
    public override IEnumerable<ColliderConstructor> GetColliderConstructors(Entity entity, NamespaceID slot)
    {
        var position = entity.GetArmorOffset(slot, GetID());
        var scale = entity.GetArmorScale(slot, GetID());
        foreach (var constructor in base.GetColliderConstructors(entity, slot))
        {
            // The copy leaves the base constructor as it was. Position is added unscaled: offset
            // 2, scale 3 and position 10 give 16.
            yield return constructor with
            {
                size = Vector3.Scale(constructor.size, scale),
                offset = Vector3.Scale(constructor.offset, scale) + position,
            };
        }
    }
}
