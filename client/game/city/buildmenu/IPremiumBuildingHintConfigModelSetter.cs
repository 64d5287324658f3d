using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.City.BuildMenu;

public interface IPremiumBuildingHintConfigModelSetter
{
    /// <summary>Adds to what is there.</summary>
    void SetPremiumBuildingHints(List<PremiumBuildingHintVO> records);
}
