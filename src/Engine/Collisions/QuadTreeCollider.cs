namespace Lumo.Engine.Collisions;

/// <summary>The tree of all colliders of one entity type.</summary>
public sealed class QuadTreeCollider(Rect size, int maxObjects, int collapseObjects, int maxDepth)
    : QuadTree<BuiltinCollisionCollider>(size, maxObjects, collapseObjects, maxDepth)
{
    private int? commonFaction;
    private bool knowsFactions;

    /// <summary>The faction of all that are in the tree, so that those who look for others need not search it. Null when there are several.</summary>
    internal int? CommonFaction
    {
        get
        {
            if (!knowsFactions)
            {
                commonFaction = FindCommonFaction();
                knowsFactions = true;
            }
            return commonFaction;
        }
    }

    /// <summary>To be called when somebody joins the tree or changes sides.</summary>
    internal void ForgetFactions() => knowsFactions = false;

    private int? FindCommonFaction()
    {
        int? common = null;
        foreach (var item in Items)
        {
            var faction = item.Target.Entity.Cache.Faction;
            if (common is not null && common != faction)
                return null;
            common = faction;
        }
        return common;
    }
}
