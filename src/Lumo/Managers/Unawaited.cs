namespace Lumo.Managers;

/// <summary>For clicks and callbacks, which begin something and do not wait for its end. What fails on the way is logged.</summary>
internal static class Unawaited
{
    public static async void Do(Func<Task> action)
    {
        try
        {
            await action();
        }
        catch (Exception exception)
        {
            Log.LogException(exception);
        }
    }
}
