using Tessary.Client.Engine.Device.PostProcessing;

namespace Tessary.Client.Game.City.Weather;

/// <summary>Shows the city's weather: particles, such as leaves or snowflakes, and a different light on the buildings.</summary>
public sealed class WeatherView : Component
{
    [Wired] private readonly ParticleEmitter particles = null!;
    [Wired] private readonly ColorGrading buildings = null!;

    [Inject] private readonly IPostProcessorViewController postProcessor = null!;

    private Camera? camera;
    private Tween? colorGradingTween;

    public float PostFxFadeTime { get; set; } = 10;

    /// <summary>Whether the view ignores changes of the weather, and keeps the weather that it started with.</summary>
    public bool IgnoreWeatherRestart { get; set; }

    public float ColorGradingWeatherOff { get; set; }

    public float ColorGradingWeatherOn { get; set; } = 1;

    public bool ShowsWeather => particles.Emission;

    /// <summary>Prepares the view for these cameras. At first, the view shows weather, and not a clear sky.</summary>
    public void SetupWeatherView(Camera backgroundCamera, Camera cityCamera)
    {
        if (camera is not null)
            return;
        camera = backgroundCamera;
        postProcessor.SetupPostProcessVolumeComponents();
        postProcessor.EnablePostProcessEffects(backgroundCamera, cityCamera);
        buildings.Weight = ColorGradingWeatherOff;
        UpdateWeather(true);
    }

    public void TriggerWeatherChange(bool enabled)
    {
        if (!IgnoreWeatherRestart)
            UpdateWeather(enabled);
    }

    public void UpdateWeather(bool enabled)
    {
        particles.Emission = enabled;
        colorGradingTween?.Kill();
        var end = enabled ? ColorGradingWeatherOn : ColorGradingWeatherOff;
        colorGradingTween = Tween.To(() => buildings.Weight, weight => buildings.Weight = weight, end, PostFxFadeTime)
            .WithEase(Ease.Linear).For(this);
    }

    protected override void OnUpdate()
    {
        if (camera is not null)
            particles.Node.Position = camera.Node.Position;
    }

    protected override void OnDestroy()
    {
        if (camera is not null)
            postProcessor.DisablePostProcessEffects();
    }
}
