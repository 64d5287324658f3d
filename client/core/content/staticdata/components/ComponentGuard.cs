namespace Tessary.Client.Core.Content.StaticData.Components;

/// <summary>One component that cannot be handled does not keep the others from their models.</summary>
internal static class ComponentGuard
{
    public static void Run<T>(Action<T> handle, T component)
    {
        try
        {
            handle(component);
        }
        catch (Exception exception)
        {
            ErrorTracking.RecordException("StaticDataComponentProcessingError", exception.ToString(), exception);
        }
    }
}
