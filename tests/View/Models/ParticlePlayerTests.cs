/*
 * Checks that ParticlePlayer saves up fractions of particles and holds back what is emitted while
 * its speed is 0.
 */
using Lumo.Platform.Particles;
using Lumo.Platform.Scenes;

namespace Lumo.View.Tests.Models;

public class ParticlePlayerTests
{
    [Fact]
    public void Parts_of_particles_add_up_and_a_frozen_battle_keeps_them_back()
    {
        var tree = new SceneTree();
        var thing = tree.AddRoot("sparks");
        var system = thing.Add(new ParticleSystem { PlayOnEnable = false, Lifetime = 100 });
        var player = thing.Add(new ParticlePlayer());

        // The sums are 0.4, 0.8 and 1.2, so the third call brings the first whole particle.
        Assert.Equal([0, 0, 1], [EmitAndCount(), EmitAndCount(), EmitAndCount()]);

        player.SetSimulationSpeed(0);
        player.Emit(5);
        tree.Update(0.1f);
        Assert.Equal(1, system.ParticleCount);
        player.SetSimulationSpeed(1);
        tree.Update(0.1f);
        // The five held back join the first one.
        Assert.Equal(6, system.ParticleCount);

        int EmitAndCount()
        {
            player.Emit(0.4f);
            tree.Update(0.1f);
            return system.ParticleCount;
        }
    }
}
