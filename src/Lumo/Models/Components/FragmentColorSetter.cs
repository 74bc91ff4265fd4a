namespace Lumo.Models.Components;

/// <summary>Gives fragments the colours of what broke.</summary>
public sealed class FragmentColorSetter : ModelComponent
{
    // Plain to see that the colours are missing.
    private static readonly Gradient defaultGradient = new([(0.5f, new Color(1, 0, 1)), (1, Color.Black)], [(1, 1)], stepped: true);

    public ParticlePlayer? particles;

    private NamespaceID? lastID;

    public override void UpdateFrame(float deltaTime)
    {
        var id = Model?.GetProperty<NamespaceID>("FragmentID");
        if (id == lastID || particles is null)
            return;
        lastID = id;
        particles.Particles.StartColor = Main.ResourceManager.GetFragmentGradient(id) ?? defaultGradient;
    }
}
