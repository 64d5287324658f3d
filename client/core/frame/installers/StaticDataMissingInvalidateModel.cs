namespace Tessary.Client.Core.Frame.Installers;

/// <summary>What a table's controller gets when no mapping gave it the model it fills.</summary>
public sealed class StaticDataMissingInvalidateModel : InvalidatableModel
{
    public StaticDataMissingInvalidateModel() =>
        Log.Error("A static-data controller lacks its own model: bind the model with FilledBy<ThatController>().");

    public override void Invalidate()
    {
    }
}
