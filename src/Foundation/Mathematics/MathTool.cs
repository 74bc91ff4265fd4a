namespace Lumo.Foundation.Mathematics;

/// <summary>Running extremes, wrap-around and parabolas.</summary>
public static class MathTool
{
    /// <summary>One step of a running maximum; of equal keys the last wins, a null key never does.</summary>
    public static void GetGreaterOne<T, TKey>(IComparer<TKey> comparer, T obj, ref T? currentObj, TKey? key, ref TKey? currentKey)
    {
        if (key is not null && (currentObj is null || currentKey is null || comparer.Compare(currentKey, key) <= 0))
        {
            currentObj = obj;
            currentKey = key;
        }
    }

    /// <summary>One step of a running minimum; of equal keys the last wins, a null key never does.</summary>
    public static void GetLessOne<T, TKey>(IComparer<TKey> comparer, T obj, ref T? currentObj, TKey? key, ref TKey? currentKey)
    {
        if (key is not null && (currentObj is null || currentKey is null || comparer.Compare(currentKey, key) >= 0))
        {
            currentObj = obj;
            currentKey = key;
        }
    }

    /// <summary>Moves along a ring of that many places.</summary>
    public static int CycleOffset(int value, int offset, int count)
    {
        value += offset;
        if (value < 0)
            value = count + value % count;
        return value >= count ? value % count : value;
    }

    /// <summary>
    /// The parabola from the start to the end whose peak lies that high above the start. Two do; the inner one peaks beyond the end.
    /// </summary>
    public static float GetParabollaY(
        float startX, float endX, float startY, float endY, float highestHeight, float variable, bool isInner = false)
    {
        var w = endX - startX;
        if (w == 0)
            return 0;
        var h = endY - startY;
        if (ParabolaFault(highestHeight, h) is { } fault)
        {
            Log.LogError(fault);
            return 0;
        }
        var peak = w / 2;
        if (h != 0)
        {
            var root = MathF.Sqrt((highestHeight - h) * w * (w * highestHeight));
            peak = (w * highestHeight + (isInner ? root : -root)) / h;
        }
        var distance = variable - startX - peak;
        return highestHeight - highestHeight / peak / peak * (distance * distance) + startY;
    }

    public static float LerpParabolla(float a, float b, float highestHeight, float t, bool isInner = false) =>
        GetParabollaY(0, 1, a, b, highestHeight, t, isInner);

    private static string? ParabolaFault(float highest, float end) => highest switch
    {
        > 0 when highest < end => "最大高度过小，无法达到y值。",
        0 => "最大高度为0，无法进行运算。",
        < 0 when highest > end => "最大高度过大，无法达到y值。",
        _ => null,
    };
}
