/*
 * Reaches the renderers and particle players of a model. Shader calls run over the renderers and
 * skip those that IsIncluded rejects; the simulation speed goes to the players. UpdateElements
 * finds both after the base lists. Saving stores both in list order, and LoadFromSerializable,
 * which ModelGroup.FromSerializable calls after the animators, gives the states back by position.
 */
using Lumo.Platform.Particles;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Models.Elements;

/// <summary>The group of a model that is drawn with pictures and particles.</summary>
public abstract class ModelGroupRenderer : ModelGroup
{
    public List<RendererElement> renderers = [];
    public List<ParticlePlayer> particles = [];

    public override void SetShaderInt(string name, int value)
    {
        foreach (var element in renderers)
        {
            if (IsIncluded(element))
                element.SetInt(name, value);
        }
    }

    public override void SetShaderFloat(string name, float value)
    {
        foreach (var element in renderers)
        {
            if (IsIncluded(element))
                element.SetFloat(name, value);
        }
    }

    public override void SetShaderColor(string name, Color value)
    {
        foreach (var element in renderers)
        {
            if (IsIncluded(element))
                element.SetColor(name, value);
        }
    }

    public override void SetShaderVector(string name, Vector4 value)
    {
        foreach (var element in renderers)
        {
            if (IsIncluded(element))
                element.SetVector(name, value);
        }
    }

    /// <summary>
    /// Elements are filtered as in the setters, so an excluded one gets neither the values nor this
    /// call.
    /// </summary>
    public override void ApplyShaderProperties()
    {
        foreach (var element in renderers)
        {
            if (IsIncluded(element))
                element.ApplyShaderProperties();
        }
    }

    public override void SetSimulationSpeed(float speed)
    {
        // The exclusion flag plays no part here, as it belongs to GraphicElement and a
        // ParticlePlayer is not one.
        foreach (var player in particles)
            player.SetSimulationSpeed(speed);
    }

    /// <summary>
    /// The cast gives null for a null argument as well as for another kind of element, so both
    /// throw and nothing is added.
    /// </summary>
    public override void AddElement(GraphicElement? element) =>
        renderers.Add(element as RendererElement ?? throw new ArgumentException("Wrong model group element type.", nameof(element)));

    public override void UpdateElements()
    {
        // The base call comes first and adds the AnimatorElements; the renderers and particles
        // follow from their own searches.
        base.UpdateElements();
        // Lamps belong to the light, not to what it falls on.
        ModelHelper.ReplaceList(renderers, FindOwn<Renderer>().Where(static r => r is not SpriteRenderer { IsLamp: true }).Select(GetOrAdd<RendererElement>));
        // A system with another system anywhere above it gets no player, even if this group owns
        // it: a fire with sparks below it yields one player, on the fire.
        ModelHelper.ReplaceList(particles, FindPlayers(Object, system => ModelHelper.IsDirectChild<ModelGroup>(system, this)));
    }

    /// <summary>The players of the topmost systems, which move those below them.</summary>
    internal static List<ParticlePlayer> FindPlayers(SceneObject top, Func<ParticleSystem, bool> isOwn) =>
    [
        .. top.GetAllInChildren<ParticleSystem>(true)
            .Where(system => isOwn(system) && system.Object.Parent?.GetInParents<ParticleSystem>() is null)
            .Select(GetOrAdd<ParticlePlayer>),
    ];

    protected void SaveToSerializableRenderer(SerializableModelGroupRenderer saved)
    {
        SaveToSerializableGroup(saved);
        saved.particles = [.. particles.Select(static player => player.ToSerializable())];
        // Excluded renderers are saved too, since leaving them out would shift the positions of
        // those after them.
        saved.renderers = [.. renderers.Select(static element => element.ToSerializable())];
    }

    protected override void LoadFromSerializable(SerializableModelGroup saved)
    {
        // Data of another kind is ignored here; the animators have been restored by then.
        if (saved is not SerializableModelGroupRenderer group)
            return;
        // Saved states beyond the renderers at hand are dropped, and renderers beyond the saved
        // states stay as they are.
        for (var i = 0; i < Math.Min(renderers.Count, group.renderers?.Length ?? 0); i++)
        {
            if (group.renderers![i] is { } element && renderers[i].Exists())
                renderers[i].LoadFromSerializable(element);
        }
        // The same matching by position as for the renderers, with its own limit.
        for (var i = 0; i < Math.Min(particles.Count, group.particles?.Length ?? 0); i++)
        {
            if (group.particles![i] is { } system && particles[i].Exists())
                particles[i].LoadFromSerializable(system);
        }
    }

    /// <summary>
    /// Existence is tested first, so the flag is not read from a destroyed element.
    /// </summary>
    protected static bool IsIncluded(GraphicElement element) => element.Exists() && !element.excludedInGroup;
}
