using Brast.Gen;
using Brast.UI;
using Host;

namespace Brast;

/// <summary>The scope of the framework's services, which outlive any module.</summary>
public sealed class GameLifetimeScope(ILifeScope parent) : LifetimeScope(parent)
{
    /// <summary>Most of what is loaded is small; each takes a frame at least.</summary>
    const int LoadsAtOnce = 24;

    public override string Name => "Main";

    protected override void Configure()
    {
        Register(new BrastSettingModel()).As<IModel>();
        Register(new ModuleSystem()).As<ISystem>();
        Register(new ResSystem()).As<ISystem>();
        Register(new UISystem()).As<ISystem, IUpdate>();
        Register(new MainDispatcher()).AsImplementedInterfaces();
        Register(new MFModule()).As<IExecutor>();
        Register(new LoadingExecutor()).As<IExecutor>();
        RegisterBuildCallback(PrepareModules);
    }

    void PrepareModules()
    {
        App.Current.NeverSleep = true;
        this.Need<ResSystem>().LoadTaskCount = LoadsAtOnce;
        this.Need<ModuleSystem>().AddModule(ModuleType.MFCore, this.Need<MFModule>());
    }
}
