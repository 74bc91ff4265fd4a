using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.Platform.Templates;

namespace Lumo.View.Models;

/// <summary>A model that stands in the world: all of its parts are sorted as one figure.</summary>
public sealed partial class EntityModel : Model
{
    public SortingGroup? sortingGroup;
    public SceneCollider? modelCollider;
    public ModelGroupEntity? group;
    public ModelBone? bone;

    /// <summary>How large its template draws it; the scale that the rules give comes on top.</summary>
    public Vector3 ownScale = Vector3.One;

    // Of parts that go where the figure's own does not reach.
    private SceneCollider[] partColliders = [];

    public override ModelGroup GraphicGroup => RendererGroup;
    public ModelGroupEntity RendererGroup => group!;
    public SceneCollider? Collider => modelCollider;

    [NotAuthored]
    public int SortingLayerID
    {
        get => sortingGroup!.SortingLayerID;
        set
        {
            sortingGroup!.SortingLayerID = value;
            RendererGroup.SetSortingLayerID(value);
        }
    }

    [NotAuthored]
    public string SortingLayerName
    {
        get => SortingLayer.GetName(SortingLayerID);
        set => SortingLayerID = SortingLayer.GetID(value);
    }

    [NotAuthored]
    public int SortingOrder
    {
        get => sortingGroup!.SortingOrder;
        set
        {
            sortingGroup!.SortingOrder = value;
            RendererGroup.SetSortingOrder(value);
        }
    }

    public void CancelSortAtRoot() => RendererGroup.CancelSortAtRoot();

    public void SetLightVisible(bool visible) => bone?.SetLightVisible(visible);
    public void SetLightColor(Color color) => bone?.SetLightColor(color);
    public void SetLightRange(Vector2 range) => bone?.SetLightRange(range);

    public void SetColliderActive(bool active)
    {
        if (modelCollider.Exists())
            modelCollider.Enabled = active;
        foreach (var collider in partColliders)
            collider.Enabled = active;
    }

    protected override SerializableModelData CreateSerializable() => new SerializableSpriteModelData();
}
