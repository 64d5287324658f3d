namespace Tessary.Client.Engine.Animation;

/// <summary>Lets an animator call named sets of methods that are marked with <see cref="CallableAttribute"/>.</summary>
public sealed class AnimatorMethodCallManager : AbstractManager<Action?>
{
    public void ExecuteMethodSet(string methodSetName)
    {
        if (GetSet(methodSetName) is null)
            Log.Error($"MethodSet {methodSetName} could not be found. Check AnimatorMethodCallManager in scene.");
        foreach (var method in EntriesOf(methodSetName))
        {
            if (method is null)
                Log.Error(
                    $"Set{methodSetName} has a null or missing persistent event. Check AnimatorMethodCallManager in scene.");
            else
                method();
        }
    }
}
