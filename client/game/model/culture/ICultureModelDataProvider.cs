/*
 * Answers how much culture there is and whether it covers an amount.
 */
namespace Tessary.Client.Game.Model.Culture;

public interface ICultureModelDataProvider
{
    bool HasEnoughCulture(int amount);

    int AvailableCulture { get; }

    int TotalCulture { get; }
}
