namespace Tessary.Client.Game.City.Interactions;

/// <summary>What a touch may do; the tutorial narrows it.</summary>
/// <param name="RestrictSelectionToEntity">If set, nothing else can be selected.</param>
public readonly record struct CityMapUserInteractionConstraints(
    bool AllowSelection, bool AllowDeselection, bool AllowLongHold, bool AllowCollect, ICityEntity? RestrictSelectionToEntity)
{
    public static readonly CityMapUserInteractionConstraints Default = new(true, true, true, true, null);
}
