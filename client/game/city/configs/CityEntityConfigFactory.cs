namespace Tessary.Client.Game.City.Configs;

/// <summary>Chooses the class of a configuration: the main hall by its type, all else by the exact class of the record.</summary>
public sealed class CityEntityConfigFactory : BaseWrapperFactory<CityEntityVO, CityEntityConfig>
{
    public static readonly CityEntityConfigFactory Instance = new();

    private CityEntityConfigFactory()
    {
        Map<CityEntityResearchExpansionVO>(vo => new ResearchExpansionConfig(vo));
        Map<CityEntityProvinceExpansionVO>(vo => new ProvinceExpansionConfig(vo));
        Map<CityEntityPremiumExpansionVO>(vo => new PremiumExpansionConfig(vo));
        Map<CityEntityItemExpansionVO>(vo => new ItemExpansionConfig(vo));
        Map<CityEntityVO>(vo => new CityEntityConfig(vo));
    }

    /// <summary>None for a record of an unknown class.</summary>
    public CityEntityConfig? CreateConfig(CityEntityVO vo) =>
        CityEntityType.GetEntityType(vo.type) == CityEntityType.TOWN_HALL ? new TownHallConfig(vo) : CreateWrapper(vo);
}
