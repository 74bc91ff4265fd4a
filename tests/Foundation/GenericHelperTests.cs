/*
 * Checks which boxed values can be read as another type, and that such reads create no garbage.
 * Conversion succeeds towards wider number types and fails otherwise with the default value.
 */
namespace Lumo.Foundation.Tests;

public class GenericHelperTests
{
    /// <summary>
    /// The type of the third item selects the target type. 16777217 is 2^24 + 1, which float cannot
    /// hold, so it rounds to 16777216 and still counts as converted.
    /// </summary>
    public static TheoryData<object?, bool, object?> Reads => new()
    {
        { null, true, 0f },
        { 3, true, 3f },
        { 3, true, 3L },
        { 3, true, 3.0 },
        { (byte)200, true, 200 },
        { (byte)200, true, (short)200 },
        { -1, true, -1L },
        { 16777217L, true, 16777216f },
        { 0.1f, true, (double)0.1f },
        { 3f, false, 0 },
        { 5L, false, 0 },
        { 1, false, false },
        { DayOfWeek.Friday, false, 0 },
        { new Vector2(1, 2), false, new Vector3() },
        { "x", true, "x" },
    };

    [Theory]
    [MemberData(nameof(Reads), DisableDiscoveryEnumeration = true)]
    public void Numbers_only_widen(object? stored, bool converts, object? expected)
    {
        var method = typeof(GenericHelper).GetMethod(nameof(GenericHelper.TryToGeneric))!.MakeGenericMethod(expected!.GetType());
        object?[] arguments = [stored, null];
        Assert.Equal(converts, method.Invoke(null, arguments));
        Assert.Equal(expected, arguments[1]);
    }

    [Fact]
    public void Reading_allocates_nothing()
    {
        object whole = 3, fraction = 0.5f;
        var sum = 0f;
        // Runs the path first, so that one-time work is not measured.
        for (var i = 0; i < 100_000; i++)
            sum += GenericHelper.ToGeneric<float>(whole) + GenericHelper.ToGeneric<float>(fraction);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++)
            sum += GenericHelper.ToGeneric<float>(whole) + GenericHelper.ToGeneric<float>(fraction);
        // Boxing 2000 results would take far more than 1000 bytes. The condition is evaluated
        // before the message string is built.
        Assert.True(GC.GetAllocatedBytesForCurrentThread() - before < 1000, $"{sum}");
    }
}
