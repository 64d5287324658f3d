using Tessary.Api.Records;
using Tessary.Client.Core.Libraries.Toolbox;
using Tessary.Client.Game.City.Expansions;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>Creates the configurations of buildings from the server's records.</summary>
public sealed class CityEntityConfigFactory : BaseWrapperFactory<CityEntityVO, CityEntityConfig>
{
    public static readonly CityEntityConfigFactory Instance = new();

    private CityEntityConfigFactory()
    {
        Map<CityEntityResearchExpansionVO, ResearchExpansionConfig>(vo => new ResearchExpansionConfig(vo));
        Map<CityEntityProvinceExpansionVO, ProvinceExpansionConfig>(vo => new ProvinceExpansionConfig(vo));
        Map<CityEntityPremiumExpansionVO, PremiumExpansionConfig>(vo => new PremiumExpansionConfig(vo));
        Map<CityEntityItemExpansionVO, ItemExpansionConfig>(vo => new ItemExpansionConfig(vo));
        Map<CityEntityVO, CityEntityConfig>(vo => new CityEntityConfig(vo));
    }

    /// <summary>Returns null for a record of an unknown class.</summary>
    public CityEntityConfig? CreateConfig(CityEntityVO vo) =>
        CityEntityType.GetEntityType(vo.type) == CityEntityType.TOWN_HALL ? new TownHallConfig(vo) : CreateWrapper(vo);
}
