using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

[Unbuilt]
public interface ICauldronBasicValuesConfigModelGetter
{
    /// <summary>Null while they are not loaded.</summary>
    CauldronBasicValuesComponentVO? CauldronBasicValues { get; }

    double GetConversionReductionBase();
}
