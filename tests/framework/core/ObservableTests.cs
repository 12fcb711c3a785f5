/*
 * Checks the order in which an Observable tells its observers, the ids of domain objects and the
 * merging done by IdentityMap. Observers append a letter to a shared string, so both the order and
 * the number of calls can be read from it.
 */
using System;
using System.Collections.Generic;
using Trevano.Core;
using Xunit;

namespace Core;

public class ObservableTests : FrameworkTest
{
    private sealed class Player : DomainObject;

    /// <summary>
    /// Hands itself to the callback, so a lambda can remove the very observer that is being told.
    /// </summary>
    private sealed class Observer(Action<Observer> told) : IObserver
    {
        public void OnObjectChanged(Observable observable) => told(this);
    }

    [Fact]
    public void Observers_are_told_last_first_and_may_leave_while_told()
    {
        var player = new Player();
        var told = "";
        player.AddObserver(new Observer(_ => told += "A"));
        player.AddObserver(new Observer(self => { told += "B"; player.RemoveObserver(self); }));
        player.AddObserver(new Observer(self => { told += "C"; player.RemoveObserver(self); }));

        // C is told first and leaves, then B does the same, and A must still be reached: "CBA".
        // The next round finds only A, which makes "CBAA".
        player.SetChanged();
        Assert.Equal("CBA", told);
        Assert.True(player.IsChanged);

        player.SetChangedAndCommit();
        Assert.Equal("CBAA", told);
        Assert.False(player.IsChanged);
    }

    [Fact]
    public void A_domain_object_has_an_id_of_its_own()
    {
        Assert.Matches("^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$", new Player().Id);
        Assert.NotEqual(new Player().Id, new Player().Id);
    }

    private sealed class Scores : IdentityMap<List<int>>
    {
        /// <summary>
        /// The first number is the key, so [1, 5] and [1, 6] meet under "1". Merge appends the
        /// whole new list, key included, hence 1, 5, 1, 6.
        /// </summary>
        protected override string MakeKey(List<int> item) => item[0].ToString();

        protected override void Merge(List<int> currentItem, List<int> updatedItem) => currentItem.AddRange(updatedItem);
    }

    [Fact]
    public void An_identity_map_merges_into_the_stored_item()
    {
        var scores = new Scores();
        var first = scores.Add([1, 5]);
        Assert.Same(first, scores.Add([1, 6]));
        Assert.Equal([1, 5, 1, 6], scores.Get("1"));
        Assert.False(scores.Contains("2"));
        // A missing key both throws and leaves exactly one log record.
        Assert.Throws<KeyNotFoundException>(() => scores.Get("2"));
        Assert.Equal("[Core]: Object with key 2 does not exists", Assert.Single(Printed).Text);
    }
}
