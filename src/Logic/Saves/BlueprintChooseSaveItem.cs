namespace Lumo.Logic.Saves;

/// <summary>A blueprint as it was last chosen for a level.</summary>
public sealed record BlueprintChooseSaveItem
{
    public NamespaceID? id;
    /// <summary>Chosen in its command-block form.</summary>
    public bool isCommandBlock;

    public BlueprintChooseSaveItem()
    {
    }

    public BlueprintChooseSaveItem(NamespaceID? id, bool isCommandBlock = false)
    {
        this.id = id;
        this.isCommandBlock = isCommandBlock;
    }

    public bool Compare(BlueprintChooseItem item) => id == item.id && isCommandBlock == item.isCommandBlock;
    public override int GetHashCode() => unchecked((id?.GetHashCode() ?? 0) * 31 + isCommandBlock.GetHashCode());
}
