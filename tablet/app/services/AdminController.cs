/*
 * Creates the services once and switches them on and off together. Construction activates nothing:
 * Activate has to be called first, and Deactivate passes the call on to the same seven. Screens
 * reach the services through the interface properties.
 */
namespace Zorvex.CorranCustomer;

/// <summary>Owns the arena's services for the operator's screens.</summary>
public sealed class AdminController
{
    /// <summary>
    /// Held by types that can be activated, while the matching properties hand out other interfaces
    /// and have no setter.
    /// </summary>
    private readonly ArmoriesService _armoriesService;
    private readonly IActivableArenaPlayersService _arenaPlayersService;
    private readonly WeaponsService _weaponsService;

    public AdminController()
    {
        BattleCoinsService = new BattleCoinsService();
        UpsellPackageService = new UpsellPackageService();
        FloatingNotificationsProducer = new FloatingNotificationsProducer();
        MainFloatingNotificationConsumer = new MainFloatingNotificationConsumer();
        _armoriesService = new ArmoriesService();
        _arenaPlayersService = new ArenaPlayersServiceImpl();
        _weaponsService = new WeaponsService();
    }

    /// <summary>
    /// Activate and Deactivate use whatever is set at that moment, so a service replaced in between
    /// is not deactivated here.
    /// </summary>
    public IBattleCoinsService BattleCoinsService { get; set; }
    public IUpsellPackageService UpsellPackageService { get; set; }
    public IFloatingNotificationsProducer FloatingNotificationsProducer { get; set; }
    public IMainFloatingNotificationConsumer MainFloatingNotificationConsumer { get; set; }
    public IArmoriesService ArmoriesService => _armoriesService;
    public IArenaPlayersService ArenaPlayersService => _arenaPlayersService;
    public IWeaponsService WeaponsService => _weaponsService;

    /// <summary>The players load when somebody first asks for them.</summary>
    public void Activate()
    {
        BattleCoinsService.Activate();
        UpsellPackageService.Activate();
        // The consumer comes before the producer, so it is already active when the producer
        // starts.
        MainFloatingNotificationConsumer.Activate();
        FloatingNotificationsProducer.Activate();
        _armoriesService.Activate();
        _arenaPlayersService.Activate();
        _weaponsService.Activate();
    }

    public void Deactivate()
    {
        BattleCoinsService.Deactivate();
        UpsellPackageService.Deactivate();
        // The producer stops first here, so it is not left running with a consumer that has been
        // deactivated.
        FloatingNotificationsProducer.Deactivate();
        MainFloatingNotificationConsumer.Deactivate();
        _armoriesService.Deactivate();
        _arenaPlayersService.Deactivate();
        _weaponsService.Deactivate();
    }
}
