/*
 * Turns the server's records into areas and provinces, stores them through the model and then
 * fires a signal. The model is written first, so a listener that reads it finds the new data. The
 * UpdateProvince overload for records passes its result to the one for finished provinces, while
 * UpdateAreas stores whole areas and fires one signal for all of them.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Controllers change the map through this interface, which reads the server's records and fires signals.</summary>
public interface IWorldMapModelManipulator
{
    void UpdateSize(int mapAreaLength, int mapAreaHeight);

    /// <summary>Records that cannot be read are reported and left out.</summary>
    void UpdateAreas(List<WorldMapAreaVO> newAreasVOs);

    void UpdateProvince(IWorldMapProvince province);

    /// <inheritdoc cref="UpdateAreas"/>
    void UpdateProvince(AbstractProvinceVO vo);

    void NotifyProvinceExpired(ITrackingProvince trackingProvince);

    void UpdateIncompleteProvinces(List<GoodProvinceVO> goodProvinceVos);

    /// <summary>Fires no signal.</summary>
    void Clear();
}

public sealed class WorldMapModelManipulator(
    IWorldMapModelSetter model,
    WorldMapAreaFactory areas,
    WorldMapModelUpdateProvinceSignal.Trigger provinceUpdated,
    WorldMapModelUpdateAreasSignal.Trigger areasUpdated,
    IncompletedProvincesUpdatedSignal.Trigger incompletedProvincesUpdated) : IWorldMapModelManipulator
{
    public void UpdateSize(int mapAreaLength, int mapAreaHeight) => model.UpdateSize(mapAreaLength, mapAreaHeight);

    public void UpdateAreas(List<WorldMapAreaVO> newAreasVOs)
    {
        List<IWorldMapArea> updated = [];
        foreach (var vo in newAreasVOs)
        {
            // An area that cannot be created is skipped together with its provinces, and is
            // missing from the signal.
            if (areas.CreateWorldMapArea(vo) is not { } area)
                continue;
            // A missing list of provinces counts as empty, and OfType drops the nulls that
            // CreateProvince returns.
            model.UpdateAreas(area, [.. (vo.provinces ?? []).Select(CreateProvince).OfType<IWorldMapProvince>()]);
            updated.Add(area);
        }

        // Fires once per call, even if the list is empty.
        areasUpdated.Fire(updated);
    }

    public void UpdateProvince(IWorldMapProvince province)
    {
        model.UpdateProvince(province);
        provinceUpdated.Fire(province);
    }

    public void UpdateProvince(AbstractProvinceVO vo)
    {
        if (CreateProvince(vo) is { } province)
            UpdateProvince(province);
    }

    public void NotifyProvinceExpired(ITrackingProvince trackingProvince)
    {
        // The model resets the object it is given and does not look it up by its cell, so pass the
        // instance that the map holds. The signal fires even if the model changed nothing, as for
        // a province finished at its highest level.
        model.NotifyProvinceExpired(trackingProvince);
        provinceUpdated.Fire(trackingProvince);
    }

    public void UpdateIncompleteProvinces(List<GoodProvinceVO> goodProvinceVos)
    {
        // Three readable records fire three province signals, followed by one signal for the whole
        // batch.
        goodProvinceVos.ForEach(UpdateProvince);
        incompletedProvincesUpdated.Fire();
    }

    public void Clear() => model.Clear();

    /// <summary>
    /// Returns null after reporting the record's type, so that one unreadable record does not stop
    /// the others.
    /// </summary>
    private static IWorldMapProvince? CreateProvince(AbstractProvinceVO? vo)
    {
        var province = ProvinceFactory.CreateProvince(vo);
        if (province is null)
            ErrorTracking.RecordException("UnknownProvinceRecord", $"{vo?.GetType().Name ?? "null"} describes no province");
        return province;
    }
}
