/*
 * Joins one player's medal with its specification and team colour into the read-only values that a
 * card shows. The player's id, nickname and avatar URL are taken at construction, while the title,
 * description and colour are read from the stored objects on each access.
 */
using System;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A medal and who holds it; medals sort by their kind.</summary>
public sealed class GameMedalsItemModel(
    GameMedalSpecification specification, PlayerMedalDto medal, ColorTypeDto teamColorType, ActiveGamePlayerInfo player)
    : Observable, IComparable<GameMedalsItemModel>
{
    public GameMedalSpecification MedalSpecification { get; } = specification;
    public PlayerMedalDto PlayerMedal { get; } = medal;
    public ColorTypeDto TeamColorType { get; } = teamColorType;
    public int PlayerId { get; } = player.Id;
    public string PlayerNick { get; } = player.Nickname;
    public string? AvatarUrl { get; } = player.AvatarUrl;

    public int TypeId => PlayerMedal.TypeId;
    public string MedalTitle => MedalSpecification.Name;
    public string MedalSpriteName => MedalSpecification.ImageName;
    public string Description => PlayerMedal.AssignmentDetails;
    public Color TeamColor => TeamColors.KnownOrWhite(TeamColorType);

    public bool TeamEquals(ColorTypeDto color) => color == TeamColorType;

    /// <summary>
    /// Compares the type ids, so type 2 comes before type 5, and a null sorts before any medal.
    /// </summary>
    public int CompareTo(GameMedalsItemModel? other) => other is null ? 1 : TypeId.CompareTo(other.TypeId);
}
