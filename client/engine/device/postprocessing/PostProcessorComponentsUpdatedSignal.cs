namespace Tessary.Client.Engine.Device.PostProcessing;

public sealed class PostProcessorComponentsUpdatedSignal : Signal<PostProcessorComponentsUpdatedSignal>;
