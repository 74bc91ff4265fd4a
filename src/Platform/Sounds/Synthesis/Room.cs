namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>The walls round a sound: eight delays that feed each other and grow darker with each round.</summary>
internal sealed class Room
{
    private static readonly int[] lengths = [1123, 1327, 1559, 1801, 2053, 2311, 2609, 2887];

    private readonly float[][] lines = [.. lengths.Select(l => new float[l])];
    private readonly int[] places = new int[8];
    private readonly float[] soft = new float[8];
    private readonly float[] keep;

    public Room(float seconds) => keep = [.. lengths.Select(l => MathF.Pow(0.001f, l / (seconds * AudioClip.RATE)))];

    public (float Left, float Right) Next(float left, float right)
    {
        Span<float> heard = stackalloc float[8];
        var sum = 0f;
        for (var i = 0; i < 8; i++)
        {
            soft[i] += (lines[i][places[i]] - soft[i]) * 0.55f;
            sum += heard[i] = soft[i] * keep[i];
        }
        for (var i = 0; i < 8; i++)
        {
            // Each line gets the echo of all the others.
            lines[i][places[i]] = (i % 2 == 0 ? left : right) + heard[i] - sum * 0.25f;
            places[i] = (places[i] + 1) % lines[i].Length;
        }
        return ((heard[0] - heard[2] + heard[4] - heard[6]) * 0.5f, (heard[1] - heard[3] + heard[5] - heard[7]) * 0.5f);
    }
}
