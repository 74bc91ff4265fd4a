namespace Lumo.Logic.Tests.Shakes;

public class ShakeTests
{
    [Fact]
    public void Fades_over_its_ticks()
    {
        var shake = new ShakeInt(10, 0, 4);
        shake.Run();
        shake.Run();
        Assert.Equal((0.5f, 5f, false), (shake.GetTimePercentage(), shake.GetAmplitude(), shake.Expired));
        for (var i = 0; i < 100; i++)
        {
            Assert.InRange(shake.GetShake2D().Magnitude, 0, 5.001f);
            Assert.InRange(shake.GetShake3D().Magnitude, 0, 5.001f);
        }
        shake.Run();
        shake.Run();
        Assert.True(shake.Expired);
        Assert.Equal(Vector2.Zero, shake.GetShake2D());
    }

    [Fact]
    public void Is_saved_half_way()
    {
        var shake = new ShakeFloat(2, 1, 1);
        shake.Run(0.25f);
        var read = SerializeHelper.FromBson<ShakeFloat>(SerializeHelper.ToBson(shake));
        Assert.Equal((0.25f, 1.75f), (read.GetTimePercentage(), read.GetAmplitude()));
    }
}
