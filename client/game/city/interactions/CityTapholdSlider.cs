using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>Fills over a building while the finger rests on it. The bar's maximum is the time that takes, in seconds.</summary>
public sealed class CityTapholdSlider : Component
{
    [Wired] private readonly Node container = null!;
    [Wired] private readonly Slider bar = null!;

    private ICityEntity? param;

    public event Action<ICityEntity>? MaxReached;

    /// <summary>A hold of up to that many seconds is still a tap.</summary>
    public float DeltaTimeToShow { get; set; }

    /// <summary>To be called for as long as the finger rests.</summary>
    public void StartProgress(ICityEntity entity, Vector2 screenPosition, float timeHeld)
    {
        if (timeHeld <= DeltaTimeToShow)
            return;
        param = entity;
        container.Position = screenPosition;
        container.SetActive(true);
    }

    public void StopProgress()
    {
        param = null;
        bar.Value = 0;
        container.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (param is not { } entity)
            return;
        if (bar.Value < bar.MaxValue)
        {
            bar.Value += Stage.Time.Delta;
            return;
        }

        StopProgress();
        MaxReached?.Invoke(entity);
    }
}
