namespace Tessary.Client.Core.Content.StaticData;

/// <summary>Stands for the model of a controller that has none to empty.</summary>
public sealed class UnusedStaticDataInvalidatableModel : InvalidatableModel
{
    public override void Invalidate()
    {
    }
}
