/*
 * Gathers animators and particle players below an object and drives them from outside. Each
 * UpdateFrame steps the animators by the given time, while particles get no step here and follow
 * through SetSimulationSpeed instead. OnAuthored fills both lists, and saved states are matched to
 * them by position, so the order must not change between saving and loading.
 */
using Lumo.Platform.Animation;
using Lumo.Platform.Particles;
using Lumo.Platform.Scenes;

namespace Lumo.View.Models.Elements;

/// <summary>Animators and particles outside a model that follow somebody else's time.</summary>
public sealed class ModelUpdateGroup : Component
{
    public List<Animator> animators = [];
    public List<ParticlePlayer> particles = [];

    public void UpdateFrame(float deltaTime)
    {
        // Step also switches the animator off, so after the first call it moves only when
        // UpdateFrame is called.
        foreach (var animator in animators)
            ModelGroup.Step(animator, deltaTime);
    }

    public void SetSimulationSpeed(float speed)
    {
        foreach (var player in particles)
            player.SetSimulationSpeed(speed);
    }

    public void TriggerAnimator(string name) => animators.ForEach(animator => animator.SetTrigger(name));
    public void SetAnimatorBool(string name, bool value) => animators.ForEach(animator => animator.SetBool(name, value));
    public void SetAnimatorInt(string name, int value) => animators.ForEach(animator => animator.SetInt(name, value));
    public void SetAnimatorFloat(string name, float value) => animators.ForEach(animator => animator.SetFloat(name, value));

    public void UpdateElements()
    {
        // A new list takes the place of the old one, so a reference kept from before does not see
        // the change. The owner is this component, so IsDirectChild looks at update groups and not
        // at model groups.
        animators = [.. Object.GetAllInChildren<Animator>(true).Where(animator => ModelHelper.IsDirectChild(animator, this))];
        // As in ModelGroupRenderer, only systems with no other system above them get a player.
        particles = ModelGroupRenderer.FindPlayers(Object, system => ModelHelper.IsDirectChild(system, this));
    }

    public SerializableModelUpdateGroup ToSerializable() => new()
    {
        animators = [.. animators.Select(animator => new SerializableAnimator(animator))],
        particles = [.. particles.Select(player => player.ToSerializable())],
    };

    public void LoadFromSerializable(SerializableModelUpdateGroup saved)
    {
        // A missing array counts as empty, and a null state leaves its animator unchanged.
        for (var i = 0; i < Math.Min(animators.Count, saved.animators?.Length ?? 0); i++)
            saved.animators![i]?.Deserialize(animators[i]);
        for (var i = 0; i < Math.Min(particles.Count, saved.particles?.Length ?? 0); i++)
        {
            // An empty slot is skipped, and the next state still goes to the player at its own
            // position.
            if (saved.particles![i] is { } system)
                particles[i].LoadFromSerializable(system);
        }
    }

    protected override void OnAuthored() => UpdateElements();
}
